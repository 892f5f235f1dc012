import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, containerStyles, FONT_SCALE } from '@/components/tokens';

type ImageMarkerProps = {
  text: string;
  /** Where the ribbon's outer edge meets the sides of its parent, from the corner. */
  cornerRadius: number;
  alignment?: 'left' | 'right';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A ribbon across an upper corner of its parent. */
export const ImageMarker = ({
  text,
  cornerRadius,
  alignment = 'left',
  style,
  textStyle,
}: ImageMarkerProps) => (
  <View style={[styles.box, placeInCorner(cornerRadius, alignment)]}>
    <View style={[containerStyles.centerContainer, styles.label, style]}>
      <Text type="H3" color={Colors.uiColor1} style={textStyle}>
        {text}
      </Text>
    </View>
  </View>
);

/** Turned by 45° about its centre, which lies on the corner's diagonal. */
function placeInCorner(cornerRadius: number, side: 'left' | 'right'): ViewStyle {
  const height = Math.sqrt(cornerRadius ** 2 / 2) * FONT_SCALE;
  const width = 2 * height;
  const fromEdges = Math.sqrt((height / 2) ** 2 / 2);
  return {
    width,
    height,
    top: -height / 2 + fromEdges,
    [side]: -width / 2 + fromEdges,
    transform: [{ rotate: side === 'left' ? '-45deg' : '45deg' }],
  };
}

const styles = StyleSheet.create({
  box: { position: 'absolute', justifyContent: 'flex-end' },
  label: { backgroundColor: Colors.brandColor3, height: 35 * FONT_SCALE },
});
