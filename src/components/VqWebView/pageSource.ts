import type { UtmParams, WebSession } from '@/data/api/operations/customer';
import { addToQuery } from '@/navigation/links/url';
import { CAMPAIGN_KEYS } from '@/platform/analytics/campaignKeys';
import { buildSettings } from '@/platform/settings';
import type { WebSource } from '@/platform/webView/types';

const { WEBSITE_URL, WEB_URL, WEB_URL_WWW } = buildSettings;
const OWN_HOSTS = [WEBSITE_URL.replace(/^https?:\/\//, '').split('/')[0]!, WEB_URL, WEB_URL_WWW].filter(
  Boolean,
);

const SESSION_KEYS = ['dig', 'dug', 'connect.sid'] as const;

/** The customer's web session is as good as her password: it goes nowhere else, and never in the open. */
function isOwnPage(url: string) {
  const host = /^https:\/\/([^/?#\\]*)/i.exec(url)?.[1];
  return host !== undefined && OWN_HOSTS.includes(host.toLowerCase());
}

/** Adds what the address doesn't hold yet: a page that is left and reloaded keeps its own. */
export function withCampaign(url: string, utmParams: UtmParams | null) {
  const missing = CAMPAIGN_KEYS.flatMap((key) => {
    const value = utmParams?.[key];
    const isThere = value === undefined || value === null || new RegExp(`[?&]${key}=`).test(url);
    return isThere ? [] : [`${key}=${encodeURIComponent(value)}`];
  });
  return missing.length ? addToQuery(url, missing.join('&')) : url;
}

interface Visitor {
  session: WebSession | null;
  utmParams: UtmParams | null;
}

/** A page as the app asks for it: it tells the website that it is the app, and who the customer is. */
export function pageSource(url: string, { session, utmParams }: Visitor): WebSource {
  const cookies = SESSION_KEYS.flatMap((key) => (session?.[key] ? [`${key}=${session[key]}`] : []));
  return {
    uri: withCampaign(url, utmParams),
    headers: {
      'x-velmora-ios': '1',
      ...(isOwnPage(url) && { Cookie: [...cookies, 'timeout-dev-cookie=1'].join('; ') }),
    },
  };
}
