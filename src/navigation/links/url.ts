import { buildSettings } from '@/platform/settings';

const { CUSTOM_URL_SCHEME, WEB_URL, WEB_URL_WWW, WEB_URL_LINKS, WEB_URL_LINKS_WWW } = buildSettings;

const APP_PREFIX = `${CUSTOM_URL_SCHEME}://`;
const WEBSITE_URL_PREFIXES = [
  [WEB_URL, WEB_URL_WWW],
  [WEB_URL_LINKS, WEB_URL_LINKS_WWW],
].flatMap((hosts) => ['http://', 'https://'].flatMap((scheme) => hosts.map((host) => scheme + host)));

type Url = string | null | undefined;

/** A link to the maker's website or to one of its link hosts. */
export const isWebsiteUrl = (url: Url): url is string =>
  WEBSITE_URL_PREFIXES.some((prefix) => url?.startsWith(prefix));

/** A link of the app's own scheme. */
export const isCustomUrlScheme = (url: Url): url is string => Boolean(url?.startsWith(APP_PREFIX));

/**
 * Taken apart as text: URL parsers differ in what they do to the letters of a custom scheme's host, and to blanks. In
 * links of the app's own scheme there is no host, everything is path.
 */
function splitUrl(url: Url) {
  const isWebsite = isWebsiteUrl(url);
  if (!isWebsite && !isCustomUrlScheme(url)) return undefined;
  const pattern = isWebsite ? /^(https?:\/\/[^/?#]*)([^?#]*)(\?[^#]*)?/ : /^([^:]*:\/\/)([^?#]*)(\?[^#]*)?/;
  const [, origin = '', path = '', query = ''] = (url as string).match(pattern)!;
  return { isWebsite, origin, path: path.replace(/^\//, ''), query };
}

/** Path and query, as the navigation looks them up. */
export function withoutPrefix(url: Url) {
  const parts = splitUrl(url);
  return parts && parts.path + parts.query;
}

/** What the path lists are matched against. A link of the own scheme keeps its query there. */
export function getUrlPath(url: Url) {
  const parts = splitUrl(url);
  if (!parts) return undefined;
  return `/${parts.isWebsite ? parts.path : url!.slice(APP_PREFIX.length)}`;
}

/** The key of a link in the table of rewrites: what a web server would not tell apart reads the same. */
export function getUrlPathMatch(url: Url) {
  const parts = splitUrl(url);
  if (!parts) return undefined;
  const { isWebsite, path } = parts;
  return `/${isWebsite ? path.toLowerCase() : path.replace(/^[^/]*/, (host: string) => host.toLowerCase())}`;
}

export function changeUrlPath(url: Url, path: string) {
  const parts = splitUrl(url);
  return parts && `${parts.origin}${parts.isWebsite ? '/' : ''}${path}${parts.query}`;
}

export function changeUrlToCustomScheme(url: Url) {
  return isWebsiteUrl(url) ? APP_PREFIX + withoutPrefix(url) : isCustomUrlScheme(url) ? url : undefined;
}

export const getWebsiteUrlFromSchemeUrl = (url: Url) => `https://${WEB_URL_WWW}${getUrlPath(url)}`;

/** Links can carry one-time codes: without its query one may be written down. */
export const withoutQuery = (url: string) => url.split(/[?#]/)[0]!;

export function getQuery(url: Url) {
  return Object.fromEntries(new URLSearchParams(splitUrl(url)?.query));
}

export function addToQuery(url: string, parameters: string) {
  const [page = '', ...fragment] = url.split(/(?=#)/);
  return `${page}${page.includes('?') ? '&' : '?'}${parameters}${fragment.join('')}`;
}
