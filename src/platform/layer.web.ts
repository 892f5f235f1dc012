import type { RefObject } from 'react';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { focusOn } from './focusOn';

/**
 * Makes the view behind the ref a layer over the app for as long as it is open: Escape closes it, the focus moves into
 * it and comes back, and what lies behind its host can't be reached.
 */
export function useLayer(isOpen: boolean, onClose: () => void): RefObject<View | null> {
  const layer = useRef<View>(null);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const element = layer.current as HTMLElement | null;
    if (!isOpen || !element) return;

    const opener = document.activeElement as HTMLElement | null;
    const behind = elementsBehind(element).filter((each) => !each.inert);
    behind.forEach((each) => (each.inert = true));
    focusOn(layer.current);

    const closeOnEscape = ({ key }: KeyboardEvent) => {
      const isFocusElsewhere =
        document.activeElement !== document.body && !element.contains(document.activeElement);
      if (key === 'Escape' && !isFocusElsewhere) close();
    };
    // Text fields keep their keys to themselves.
    document.addEventListener('keydown', closeOnEscape, { capture: true });
    return () => {
      document.removeEventListener('keydown', closeOnEscape, { capture: true });
      behind.forEach((each) => (each.inert = false));
      opener?.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return layer;
}

function elementsBehind(layer: HTMLElement) {
  const behind: HTMLElement[] = [];
  for (let at = layer; at.parentElement && at.parentElement !== document.body; at = at.parentElement) {
    for (let before = at.previousElementSibling; before; before = before.previousElementSibling)
      behind.push(before as HTMLElement);
  }
  return behind;
}
