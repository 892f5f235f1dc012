import { Pressable, StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { borderRadius, Colors, containerStyles, spacing } from '@/components/tokens';
import { toggledBySpace } from '@/platform/spaceKey';

import { bookingStyles } from '../../bookingStyles';

import { PriceLine } from './PriceLine';

interface TRSServiceAddonCardProps {
  title: string;
  description: string;
  price: string;
  memberPrice?: string;
  isSelected: boolean;
  isBusy?: boolean;
  onTap: () => void;
}

/** Something to tick along with a service: an add-on, or the membership. */
export function TRSServiceAddonCard({
  title,
  description,
  price,
  memberPrice,
  isSelected,
  isBusy = false,
  onTap,
}: TRSServiceAddonCardProps) {
  const toggle = () => !isBusy && onTap();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-busy={isBusy}
      onPress={toggle}
      {...toggledBySpace(toggle)}
      style={[styles.card, isSelected && bookingStyles.selected]}
    >
      <Text type="H3" style={[bookingStyles.upperCase, styles.besideBox]}>
        {title}
      </Text>
      <Text type="P2" color={Colors.textColor3} style={styles.besideBox}>
        {description}
      </Text>
      <View style={bookingStyles.rule} />
      <PriceLine price={price} memberPrice={memberPrice} />
      <CheckBox isSelected={isSelected} />
    </Pressable>
  );
}

const CheckBox = ({ isSelected }: { isSelected: boolean }) => (
  <View style={[styles.box, isSelected && styles.tickedBox]}>
    {isSelected && <Image isLocalSvg source={svgIcons.CHECK} style={styles.tick} />}
  </View>
);

const outline = { borderWidth: 1, borderColor: Colors.uiColor8, borderRadius: borderRadius.sm };

const styles = StyleSheet.create({
  card: { ...outline, padding: spacing.sm, gap: spacing['2xs'] },
  besideBox: { marginRight: spacing['4xl'] },
  box: {
    ...outline,
    ...containerStyles.centerContainer,
    position: 'absolute',
    top: spacing.sm,
    right: spacing.sm,
    width: 20,
    height: 20,
  },
  tickedBox: { borderColor: Colors.ctaColor1, backgroundColor: Colors.uiColor1 },
  tick: { width: 14, height: 14, tintColor: Colors.ctaColor1 },
});
