/*
 * Draws a salon's pin, whose size and color depend on how near its card is to the resting place.
 * That nearness, from 0 to 1, is worked out from the shared offset on the UI thread, so the pin
 * changes without a render.
 */
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';

import { Colors } from '@/components/tokens';

import { prominenceAt } from './carouselOffset';

const TRS_MAP_PIN_SCALE_MAX = 1.5;
const HEIGHT = 36;
/**
 * Keeps the 21 to 31 proportions of the drawing, about 24.4 wide.
 */
const WIDTH = (HEIGHT * 21) / 31;

interface TRSMapPinProps {
  index: number;
  /** Of all pins: the first one follows the last. */
  count: number;
  carouselAbsOffset: SharedValue<number>;
}

/** Grows from its tip, and lights up, as its card comes. */
export function TRSMapPin({ index, count, carouselAbsOffset }: TRSMapPinProps) {
  // With five pins and an offset of 4.75, the first pin is already at 0.75, as the row closes into
  // a ring.
  const prominence = useDerivedValue(() => prominenceAt(carouselAbsOffset.get(), index, count));
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + (TRS_MAP_PIN_SCALE_MAX - 1) * prominence.get() }],
  }));
  // The second teardrop covers the first, so its opacity alone blends the two colors.
  const light = useAnimatedStyle(() => ({ opacity: prominence.get() }));
  return (
    <Animated.View testID="map-pin" style={[styles.pin, size]}>
      <Teardrop color={Colors.brandColor3} />
      <Animated.View style={[StyleSheet.absoluteFill, light]}>
        <Teardrop color={Colors.ctaColor1} />
      </Animated.View>
    </Animated.View>
  );
}

/** Its light rim sets it off from a neighbour behind it. */
const Teardrop = ({ color }: { color: string }) => (
  <Svg width={WIDTH} height={HEIGHT} viewBox="0 0 21 31">
    <Path
      d="M10.378 30.6C8 24.5 .4 17.5 .4 10.378a9.978 9.978 0 1 1 19.956 0c0 7.122-7.6 14.122-9.978 20.222Z"
      fill={color}
      stroke={Colors.uiColor1}
      strokeWidth={0.8}
      strokeLinejoin="round"
    />
    <Circle cx={10.3783} cy={10} r={5} fill={Colors.uiColor1} />
  </Svg>
);

/**
 * Scaled about its middle, the pin's lower edge would sink by 9 at full size and miss the salon.
 */
const styles = StyleSheet.create({ pin: { width: WIDTH, height: HEIGHT, transformOrigin: 'bottom' } });
