/*
 * Draws the small star that days and time slots share, with the position left to the caller's
 * style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { testIds } from '@/components/testIds';
import { Colors } from '@/components/tokens';

/**
 * Exported because the day view reserves a row of this height, star or not, which keeps its days
 * equally tall.
 */
export const STAR_SIZE = 10;

/** Marks a day or a time at a lower price. */
export const Star = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View testID={testIds.DATE_STEP_VIEW.variablePricingStar} style={style}>
    <Image isLocalSvg source={svgIcons.STAR_FILL} style={styles.star} />
  </View>
);

const styles = StyleSheet.create({
  star: { width: STAR_SIZE, height: STAR_SIZE, tintColor: Colors.ctaColor1 },
});
