import { receiveLink } from './links.web';
import { buildSettings } from './settings';

const { API_URL, WEB_URL_WWW } = buildSettings;

/** Who works with the local back end has its website too. */
const reachable = (url: string) =>
  API_URL ? url : url.replace(`https://${WEB_URL_WWW}`, `/site/web/${WEB_URL_WWW}`);

/** Web pages get a window of their own; links of the app's own scheme come back to the app. */
export async function openUrl(url: string) {
  if (url.startsWith(`${buildSettings.CUSTOM_URL_SCHEME}://`)) {
    receiveLink(url);
    return true;
  }
  const address = reachable(url);
  const page = /^https?:/i.test(url) && window.open(address, '_blank');
  if (page) page.opener = null;
  // Browsers refuse windows that no press has asked for.
  else window.location.assign(address);
  return true;
}
