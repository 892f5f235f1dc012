import { useRef } from 'react';
import type { View } from 'react-native';

/** Phones lead their screen readers to a new screen by themselves. */
export const useScreenFocus = (_isInFront: boolean) => useRef<View>(null);
