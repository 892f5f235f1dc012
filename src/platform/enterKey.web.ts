import type { KeyboardEvent } from 'react';

/** The toolkit leaves Enter on a link to the browser, which follows only links that have an address. */
export const pressedByEnter = (press: () => void) => ({
  onKeyDownCapture({ key, target, currentTarget }: KeyboardEvent) {
    if (key === 'Enter' && target === currentTarget) press();
  },
});
