import { openUrl } from './openUrl';
import { buildSettings } from './settings';

const SAFE_SCHEMES = ['http', 'https', 'tel', 'mailto', 'sms', buildSettings.CUSTOM_URL_SCHEME];

/**
 * For addresses that come whole from a server, a message or a page: nothing but the usual kinds opens. Tells whether it
 * did.
 */
export async function openOutsideUrl(url: string) {
  const [scheme] = url.trim().toLowerCase().split(':');
  return SAFE_SCHEMES.includes(scheme!) && openUrl(url.trim());
}
