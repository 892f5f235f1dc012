import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the customer returns to the app. */
export function useReturnToForeground(onReturn: () => void) {
  const latest = useRef(onReturn);
  useEffect(() => {
    latest.current = onReturn;
  });
  useEffect(() => {
    let wasAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) latest.current();
      wasAway = state !== 'active';
    });
    return () => subscription.remove();
  }, []);
}
