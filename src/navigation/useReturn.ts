import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Tells a screen that the customer is back on it. Its first appearance doesn't count. */
export function useReturn(onReturn?: () => void) {
  const navigation = useContext(NavigationContext);
  const reportReturn = useEffectEvent(() => onReturn?.());
  useEffect(() => {
    if (!navigation) return;
    let wasLeft = !navigation.isFocused();
    const stopWatching = [
      navigation.addListener('blur', () => (wasLeft = true)),
      navigation.addListener('focus', () => wasLeft && reportReturn()),
    ];
    return () => stopWatching.forEach((stop) => stop());
  }, [navigation]);
}
