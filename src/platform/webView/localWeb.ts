import { localBackendAddress } from '../localBackend';
import { buildSettings } from '../settings';

const localWeb = () => `${localBackendAddress()}/site/web/`;

/** Where a page can be had. Hosts under ".example" exist nowhere: the local back end stands in for them. */
export const toLocalWeb = (url: string) =>
  !buildSettings.API_URL && /^https:\/\/[\w.-]+\.example(?=[/?#]|$)/.test(url)
    ? url.replace('https://', localWeb())
    : url;

/** The address by which screens know a page. */
export const fromLocalWeb = (url: string) =>
  url.startsWith(localWeb()) ? url.replace(localWeb(), 'https://') : url;
