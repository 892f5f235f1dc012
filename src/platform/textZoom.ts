import type { ViewStyle } from 'react-native';

/** For a bar whose texts are told to keep their size, which phones obey. */
export const growsWithZoomedText = (_height: number): ViewStyle => ({});
