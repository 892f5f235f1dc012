import type { EventArg, NavigationAction } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Tells a screen that it is about to go, unless somebody has already seen to it that it stays. */
export function useScreenRemoval(onRemoval: (removal: Removal) => void) {
  const navigation = useNavigation();
  const report = useEffectEvent(onRemoval);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (removal) => {
        if (!removal.defaultPrevented) report(removal);
      }),
    [navigation],
  );
}
