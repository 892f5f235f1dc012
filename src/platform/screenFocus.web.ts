import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { focusOn } from './focusOn';

/** How the navigators mark what lies behind the screen in front. */
const COVERED = '[aria-hidden="true"]';

/** Keeps the keyboard out of the screen behind the ref while it is covered, and leads it there when it comes to the front. */
export function useScreenFocus(isInFront: boolean) {
  const screen = useRef<View>(null);
  const leftAt = useRef<HTMLElement>(null);

  useEffect(() => {
    const element = screen.current as HTMLElement | null;
    if (!element) return;
    const focused = document.activeElement as HTMLElement;

    if (!isInFront) {
      const covered = element.closest<HTMLElement>(COVERED) ?? element;
      leftAt.current = covered.contains(focused) && !focused.matches('input, textarea') ? focused : null;
      covered.inert = true;
      return () => void (covered.inert = false);
    }
    if (focused !== document.body && !focused.closest(`${COVERED}, [inert]`)) return;
    if (leftAt.current?.isConnected) leftAt.current.focus({ preventScroll: true });
    else focusOn(screen.current);
  }, [isInFront]);
  return screen;
}
