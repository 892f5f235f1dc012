import { buildSettings } from '@/platform/settings';

import { pathTo } from '../routeTree';

const { WEB_URL, WEB_URL_WWW } = buildSettings;
const OWN_PAGE = new RegExp(`^https://(${[WEB_URL, WEB_URL_WWW].map(escaped).join('|')})(/|\\?|#|$)`, 'i');

/**
 * Anybody can write a link, and every value in it becomes a route's parameter. What screens call, open or go to is
 * checked here, so that none of them has to.
 */
export function safeParameters(parameters: Record<string, string>) {
  return Object.fromEntries(
    Object.entries(parameters).filter(([name, value]) => {
      if (/^on[A-Z]/.test(name)) return false;
      if (name === 'fullUrl') return OWN_PAGE.test(value);
      if (name === 'goBackScreen') return pathTo(value).length > 1;
      return true;
    }),
  );
}

function escaped(text: string) {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}
