/*
 * Draws a local SVG as a square of the given size, tinted in the call-to-action colour.
 */
import { StyleSheet } from 'react-native';

import { Image } from '@/components/Image';
import { Colors } from '@/components/tokens';

/** A tier's badge, centred. */
export const TierIcon = ({ icon, size }: { icon: string; size: number }) => (
  <Image isLocalSvg source={icon} style={[styles.icon, { width: size, height: size }]} />
);

/**
 * Without flexShrink 0 a tight column could squash the badge.
 */
const styles = StyleSheet.create({
  icon: { alignSelf: 'center', flexShrink: 0, tintColor: Colors.ctaColor1 },
});
