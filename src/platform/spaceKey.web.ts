import type { KeyboardEvent } from 'react';

/** A press by the space bar, which the toolkit gives to buttons but not to check boxes, radio buttons and switches. */
export const toggledBySpace = (toggle: () => void) => ({
  onKeyDownCapture(event: KeyboardEvent) {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) toggle();
  },
});
