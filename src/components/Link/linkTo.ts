import type { GestureResponderEvent } from 'react-native';

/**
 * Makes a text a link, which may stand within a sentence. Browsers let the keyboard reach it by its address; phones don't
 * know that property.
 */
export const linkTo = (href: string, open: (event: GestureResponderEvent) => void) => ({
  role: 'link' as const,
  href,
  onPress(event: GestureResponderEvent) {
    event.preventDefault();
    open(event);
  },
});
