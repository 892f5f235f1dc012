import { openUrl } from './openUrl';
import { buildSettings } from './settings';

const SAFE_SCHEMES = ['http', 'https', 'tel', 'mailto', 'sms', buildSettings.CUSTOM_URL_SCHEME];

/** For addresses that come whole from a server, a message or a page: nothing but the usual kinds opens. */
export async function openOutsideUrl(url: string) {
  const [scheme] = url.trim().toLowerCase().split(':');
  if (SAFE_SCHEMES.includes(scheme!)) await openUrl(url.trim());
}
