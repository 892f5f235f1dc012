import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * While its screen is focused, the browser's back button does this and nothing else. Where the screen stays, the
 * navigation takes the browser's step back by itself.
 */
export function useHardwareBack(onBack: () => void) {
  const navigation = useNavigation();
  const back = useEffectEvent(onBack);
  useEffect(() => {
    let answered: Event | undefined;
    return navigation.addListener('beforeRemove', (removal) => {
      // Only the event under way tells the browser's button from the app's own moves, those of `onBack` among them.
      const cause = window.event;
      if (cause?.type !== 'popstate' || cause === answered || !navigation.isFocused()) return;
      if (removal.defaultPrevented) return;
      answered = cause;
      removal.preventDefault();
      back();
    });
  }, [navigation]);
}
