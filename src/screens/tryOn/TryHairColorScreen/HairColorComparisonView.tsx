import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { borderRadius, ColorAlpha, Colors, containerStyles, spacing } from '@/components/tokens';
import type { TryHairColorProduct } from '@/data/records/tryOn';
import { strings } from '@/text/strings';

import { ComparisonDivider } from './ComparisonDivider';

interface HairColorComparisonViewProps {
  original: TryHairColorProduct;
  selected: TryHairColorProduct | undefined;
}

const texts = strings.TRY_HAIR_COLOR_SCREEN;

export const HairColorComparisonView = ({ original, selected }: HairColorComparisonViewProps) => (
  <View testID="hair-color-comparison">
    <View style={styles.photos}>
      <Photo uri={original.backieImageUrl}>
        <HairColorImageBadge text={texts.originalColorBadge} position="bottom-left" />
      </Photo>
      <Photo uri={selected?.backieImageUrl || original.backieImageUrl}>
        {selected ? (
          <HairColorImageBadge text={texts.newColorBadge} position="bottom-right" />
        ) : (
          <View style={styles.veil}>
            <Text textAlign="center">{texts.changeColorHint}</Text>
          </View>
        )}
      </Photo>
      <ComparisonDivider thickness="hairline" />
    </View>
    <View style={styles.names}>
      <Text type="P3_B_SLH" color={Colors.textColor3} style={styles.name}>
        {original.name}
      </Text>
      {!!selected?.name && (
        <Text type="P3_B_SLH" textAlign="right" style={styles.name}>
          {selected.name}
        </Text>
      )}
    </View>
  </View>
);

const Photo = ({ uri, children }: PropsWithChildren<{ uri: string }>) => (
  <View style={styles.photo}>
    <Image source={{ uri }} resizeMode="stretch" style={styles.picture} />
    {children}
  </View>
);

const HairColorImageBadge = ({
  text,
  position,
}: {
  text: string;
  position: 'bottom-left' | 'bottom-right';
}) => (
  <View style={[styles.badge, position === 'bottom-left' ? styles.left : styles.right]}>
    <Text type="P3_SLH">{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  photos: { flexDirection: 'row' },
  photo: { flex: 1, aspectRatio: 8 / 9, backgroundColor: Colors.uiColor5 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  veil: {
    ...containerStyles.centerContainer,
    ...StyleSheet.absoluteFill,
    padding: spacing['2xs'],
    backgroundColor: `${Colors.uiColor1}${ColorAlpha[80]}`,
  },
  badge: {
    position: 'absolute',
    bottom: spacing.lg,
    maxWidth: 80,
    paddingHorizontal: spacing['2xs'],
    paddingVertical: spacing['4xs'],
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor1,
  },
  left: { left: spacing['4xs'] },
  right: { right: spacing['4xs'] },
  names: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['2xs'],
    height: 40,
    paddingHorizontal: spacing['2xs'],
  },
  name: { flex: 1 },
});
