import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useScreenRemoval } from './screenRemoval';

/**
 * While its screen is focused, the browser's back button does this and nothing else. Where the screen stays, the
 * navigation takes the browser's step back by itself.
 */
export function useHardwareBack(onBack: () => void) {
  const navigation = useNavigation();
  const answered = useRef<Event>(undefined);
  useScreenRemoval((removal) => {
    // Only the event under way tells the browser's button from the app's own moves, those of `onBack` among them.
    const cause = window.event;
    if (cause?.type !== 'popstate' || cause === answered.current || !navigation.isFocused()) return;
    answered.current = cause;
    removal.preventDefault();
    onBack();
  });
}
