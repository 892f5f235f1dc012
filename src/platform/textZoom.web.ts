import type { ViewStyle } from 'react-native';

/** A browser enlarges every text at the customer's wish, so the bar makes room. */
export const growsWithZoomedText = (height: number): ViewStyle => ({ height: 'auto', minHeight: height });
