import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * Hands a picker's choice to its opener, once: the opener goes back for each call. Nothing where the screen is no
 * picker, as after a reload or from a link, which can give a text at most.
 */
export function usePickerCallback<Choice>(callback: ((choice: Choice) => void) | undefined) {
  const isHandedOver = useRef(false);
  useFocusEffect(useCallback(() => void (isHandedOver.current = false), []));

  if (typeof callback !== 'function') return undefined;
  return (choice: Choice) => {
    if (isHandedOver.current) return;
    isHandedOver.current = true;
    callback(choice);
  };
}
