import type { DimensionValue } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { borderRadius, Colors } from '@/components/tokens';

/** The square picture of a salon or a service. It keeps its place while it loads, and where there is none. */
export const Thumbnail = ({ uri, size }: { uri?: string; size: DimensionValue }) => (
  <View aria-hidden style={[styles.frame, { width: size }]}>
    {!!uri && <Image source={{ uri }} resizeMode="cover" style={styles.picture} />}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 1,
    borderRadius: borderRadius.sm,
    overflow: 'hidden',
    backgroundColor: Colors.uiColor4,
  },
  picture: { width: '100%', height: '100%' },
});
