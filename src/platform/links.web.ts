import { buildSettings } from './settings';

export const HAS_ADDRESS_BAR = true;

/**
 * The address that was opened, as a link to the website. The navigation marks the history entries whose addresses it
 * wrote itself: coming back to one of those, after a reload for example, is no link.
 */
export async function getLaunchLink() {
  const { pathname, search } = window.location;
  if (pathname === '/' || window.history.state?.id) return null;
  return `https://${buildSettings.WEB_URL_WWW}${pathname}${search}`;
}

const listeners = new Set<(url: string) => void>();

export function onLink(listener: (url: string) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A link of the app's own scheme that the app opened itself. */
export function receiveLink(url: string) {
  for (const listener of listeners) listener(url);
}
