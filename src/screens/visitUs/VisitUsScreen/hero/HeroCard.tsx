import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Card } from '@/components/Card';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';

type HeroCardProps = PropsWithChildren<{
  title: string;
  subtitle?: string;
  /** Stands in a box, beside the salon's picture. */
  info: ReactNode;
  imageUrl?: string;
}>;

/** A heading and a box about a salon, with the card's buttons below. */
export const HeroCard = ({ title, subtitle, info, imageUrl, children }: HeroCardProps) => (
  <Card style={styles.card}>
    <View>
      <Text type="H3_KAPRA" role="heading" color={Colors.ctaColor1} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {!!subtitle && (
        <Text type="P3_SLH" numberOfLines={3}>
          {subtitle}
        </Text>
      )}
    </View>
    <BoxView>
      <View style={styles.box}>
        <View style={styles.info}>{info}</View>
        {!!imageUrl && <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />}
      </View>
    </BoxView>
    <View style={styles.buttons}>{children}</View>
  </Card>
);

export const TitleInfoView = ({
  title,
  info,
  children,
}: PropsWithChildren<{ title: string; info: string }>) => (
  <View style={styles.titleInfo}>
    <Text type="P3_B_SLH" numberOfLines={2} style={styles.infoTitle}>
      {title}
    </Text>
    <Text type="P3_SLH">{info}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: spacing.lg, padding: spacing.xl },
  title: { lineHeight: 40 },
  box: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  info: { flex: 1, gap: spacing.xl },
  picture: { width: 53, height: 53, borderRadius: borderRadius.md },
  buttons: { gap: spacing['2xs'] },
  titleInfo: { gap: spacing['4xs'] },
  infoTitle: { textTransform: 'uppercase' },
});
