import { StyleSheet } from 'react-native';

import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';

export const SubscriptionDetailsHeaderBanner = ({ source }: { source: ImageSource }) => (
  <Image source={source} style={styles.banner} />
);

// The pictures are 96 high on most phones. They hold the tier's name, so they are never cut.
const styles = StyleSheet.create({ banner: { width: '100%', height: 'auto', aspectRatio: 375 / 96 } });
