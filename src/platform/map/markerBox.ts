import type { ViewStyle } from 'react-native';

export const MARKER_SIZE = 54;

/** The room of a marker's content. Android cuts off whatever grows out of it. */
export const markerBox = {
  width: MARKER_SIZE,
  height: MARKER_SIZE,
  alignItems: 'center',
  justifyContent: 'flex-end',
} satisfies ViewStyle;
