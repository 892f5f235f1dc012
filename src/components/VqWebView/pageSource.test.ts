/*
 * Pins down which addresses receive the session's cookies and how a campaign's values join an
 * address.
 */
import { pageSource, withCampaign } from './pageSource';

const session = { 'connect.sid': 's', dig: 'd', dug: 'u' };
/**
 * The order is that of the builder's own key list, not of `session`, where `connect.sid` comes
 * first.
 */
const ALL = 'dig=d; dug=u; connect.sid=s; timeout-dev-cookie=1';

// The last five rows get no cookie: plain http, an own address inside a query, one that merely
// begins a longer host, one that is the user part before "@", and one after a backslash, where the
// host has already ended.
it.each([
  ['https://www.velmora.example/shop', session, ALL],
  ['https://VELMORA.example?a=b', session, ALL],
  ['https://www.velmora.example', { dug: 'u' }, 'dug=u; timeout-dev-cookie=1'],
  ['https://www.velmora.example', null, 'timeout-dev-cookie=1'],
  ['http://www.velmora.example/shop', session, undefined],
  ['https://parcels.example/?from=https://www.velmora.example/', session, undefined],
  ['https://www.velmora.example.evil.example/', session, undefined],
  ['https://www.velmora.example@evil.example/', session, undefined],
  ['https://evil.example\\@www.velmora.example/', session, undefined],
])('%s gets the right cookies', (url, ids, Cookie) => {
  const { headers } = pageSource(url, { session: ids, utmParams: null });
  expect(headers).toEqual({ 'x-velmora-ios': '1', ...(Cookie && { Cookie }) });
});

const utmParams = { utm_content: '', utm_term: undefined, utm_source: 'a b&c#' };
/**
 * The space, "&" and "#" are encoded, the empty value stays and the undefined one is dropped.
 */
const QUERY = 'utm_source=a%20b%26c%23&utm_content=';

// Values go before the "#", adding them twice changes nothing, and a utm_source that the address
// already has wins over the campaign's.
it.each([
  ['https://a.example/', null, 'https://a.example/'],
  ['https://a.example/', {}, 'https://a.example/'],
  ['https://a.example/', utmParams, `https://a.example/?${QUERY}`],
  ['https://a.example/?embed=true', utmParams, `https://a.example/?embed=true&${QUERY}`],
  ['https://a.example/#faq', utmParams, `https://a.example/?${QUERY}#faq`],
  [`https://a.example/?${QUERY}`, utmParams, `https://a.example/?${QUERY}`],
  ['https://a.example/?utm_source=x', utmParams, 'https://a.example/?utm_source=x&utm_content='],
])('%s with the campaign %j is %s', (url, campaign, complete) => {
  expect(withCampaign(url, campaign)).toBe(complete);
});
