/*
 * Draws a check icon in the middle of a filled circle of fixed size.
 */
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { AppColors, Colors, containerStyles } from '@/components/tokens';

export const CheckBadge = () => (
  <View style={styles.badge}>
    <Image isLocalSvg source={svgIcons.ROUND_CHECK} style={styles.icon} />
  </View>
);

/**
 * The radius is half of this, 28 of 56, which turns the square into a circle.
 */
const SIZE = 56;

const styles = StyleSheet.create({
  badge: {
    ...containerStyles.centerContainer,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: AppColors.brandColor,
  },
  icon: { width: 32, height: 32, tintColor: Colors.uiColor1 },
});
