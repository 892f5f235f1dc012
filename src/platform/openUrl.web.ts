import { receiveLink } from './links.web';
import { buildSettings } from './settings';

/** Web pages get a window of their own; links of the app's own scheme come back to the app. */
export async function openUrl(url: string) {
  if (url.startsWith(`${buildSettings.CUSTOM_URL_SCHEME}://`)) return receiveLink(url);
  const page = /^https?:/i.test(url) && window.open(url, '_blank');
  if (page) page.opener = null;
  else window.location.assign(url);
}
