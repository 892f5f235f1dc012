import type { View } from 'react-native';

/** Leads keyboard and screen reader to a view that is no control, and so gets no ring. */
export function focusOn(view: View | null) {
  const element = view as HTMLElement | null;
  if (!element) return;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
