import type { ViewStyle } from 'react-native';

/** Hides what stands out of a view. Unlike "hidden", it keeps the browser from scrolling a focused part into it. */
export const clipped = { overflow: 'clip' as 'hidden' } satisfies ViewStyle;
