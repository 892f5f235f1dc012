import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect } from 'react';

/** Sets the header of the screen that calls it. Options of the same content should stay the same object. */
export function useSetNavigationOptions(options: StackNavigationOptions) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(options), [navigation, options]);
}
