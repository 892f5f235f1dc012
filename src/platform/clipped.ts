import type { ViewStyle } from 'react-native';

/** Hides what stands out of a view. */
export const clipped: ViewStyle = { overflow: 'hidden' };
