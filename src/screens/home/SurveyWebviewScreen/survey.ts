import { buildSettings } from '@/platform/settings';

/** Host and path of a web address; nothing for any other text. */
export function pageOf(url: unknown) {
  const [, host, path] = /^https?:\/\/([\w.:-]+)(\/[^?#]*)?(?:[?#]|$)/i.exec(String(url)) ?? [];
  return host ? { host: host.toLowerCase().replace('www.', ''), path: path ?? '/' } : undefined;
}

/** A survey doesn't say that it is over: it sends the customer on. */
export function hasLeftSurvey(surveyURL: string, url: string) {
  const [survey, page] = [pageOf(surveyURL), pageOf(url)];
  if (!survey || !page || page.path === '/refer') return false;
  const isOnAnotherSite = page.host !== survey.host && page.path !== '/mobile-app';
  const isFurtherOnOurs =
    survey.host.includes(buildSettings.WEB_URL) && ![survey.path, '/'].includes(page.path);
  return isOnAnotherSite || isFurtherOnOurs;
}
