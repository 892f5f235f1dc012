import type { ImageStyle, StyleProp } from 'react-native';
import { Image } from 'react-native';

import type { RemoteSvgProps } from './RemoteSvg';

/** Browsers draw such pictures themselves. */
export function RemoteSvg({
  uri,
  width,
  height,
  style,
  resizeMode = 'contain',
  testID,
  accessibilityLabel,
}: RemoteSvgProps) {
  return (
    <Image
      source={{ uri }}
      style={[style as StyleProp<ImageStyle>, { width, height } as ImageStyle]}
      resizeMode={resizeMode}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
