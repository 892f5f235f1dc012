import type { View } from 'react-native';

/** Phones lead their screen readers to what has opened by themselves. */
export function focusOn(_view: View | null) {}
