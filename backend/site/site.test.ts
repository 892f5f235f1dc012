/*
 * Opens pages through the backend as the app's frame and a phone's web view do, and checks what
 * comes back and what it changed in the world. Most cases go through visit, which leaves an
 * address with its headers and form and then loads it by the address it got.
 */
import { after } from '../salons/salonTime';
import { createBackend } from '../server/app';
import { startWorld } from '../server/world';

import { webSessionOf } from './webSession';

const world = startWorld('site');
const backend = createBackend({ withControl: false });
/**
 * Names the world started above, so that the accounts changed here are the ones behind the pages.
 */
const headers = { 'x-world': 'site' };

async function visit(uri: string, more: { headers?: Record<string, string>; form?: object } = {}) {
  const body = JSON.stringify({ uri, ...more });
  const { address } = await (await backend.request('/site/visits', { method: 'POST', headers, body })).json();
  // Needs no world header, since the visit was stored together with its world. The first call uses
  // the visit up; a later one shows what a reload gets.
  const load = async () => (await backend.request(address)).text();
  return { page: await load(), load };
}

const customer = world.findAccount('plus@velmora.example')!;
/**
 * The session stands second among the cookies, so the site has to pick it out by name.
 */
const signedIn = { 'x-velmora-ios': '1', Cookie: `dig=1; connect.sid=${webSessionOf(customer)}` };

it('gives a page once, and then asks the app for it again', async () => {
  const { page, load } = await visit('https://www.velmora.example/about/terms', { headers: signedIn });
  expect(page).toContain('Hi Paula!');
  expect(await load()).not.toContain('Paula');
});

// The last host merely begins like the site's own. It has to count as somebody else's, which the
// pattern for the own host ensures by being anchored at both ends.
it.each([
  ['https://www.velmora.example/nowhere', 'This page has washed out'],
  ['https://parcels.example/1Z999', 'Your parcel is on its way'],
  ['https://www.velmora.example.evil.example/terms', 'Your parcel is on its way'],
])('has a page for %s', async (address, title) => {
  const { page } = await visit(address);
  expect(page).toContain(`<title>${title}</title>`);
});

// Each row holds a member, the end of the address, the page it leads to and what becomes of the
// membership. Only pro stays active, with its cancelation pending.
it.each([
  ['pro', '', '/dashboard/membership/canceled', { status: 'active', pending: 'cancelation' }],
  [
    'proplus',
    '/cancel-reasons',
    '/dashboard/membership/canceled',
    { status: 'canceled', pending: undefined },
  ],
  ['colorplus', '', '/dashboard/membership/canceled', { status: 'canceled', pending: undefined }],
  ['plus', '/cancel-plenivo-plus-reasons', '/dashboard/welcome', { status: 'canceled', pending: undefined }],
])('cancels the membership of %s', async (name, path, next, state) => {
  const member = world.findAccount(`${name}@velmora.example`)!;
  const visitAfterItsEnd = member.salonFile.visits[3]!;
  // 30 * 24 * 60 is 43,200 minutes, or thirty days: late enough that even the membership that
  // stays active for now has ended by then.
  visitAfterItsEnd.startsAt = after(world.now(), 30 * 24 * 60);
  // An empty form still makes this a POST, because an empty object is truthy. Without it the page
  // would only ask for the reason.
  const { page } = await visit(`https://www.velmora.example/dashboard/membership${path}`, {
    headers: { Cookie: `connect.sid=${webSessionOf(member)}` },
    form: {},
  });
  expect(page).toContain(`data-url="https://www.velmora.example${next}"`);
  expect(member.subscriptions.find(({ tier }) => tier)).toMatchObject(state);
  expect(visitAfterItsEnd.benefits).toMatchObject({ memberSaving: 0, productSaving: 0 });
});

it('keeps the session of a phone’s web view, which sends it with its first page alone', async () => {
  const address = '/site/web/www.velmora.example/about/terms';
  const first = await backend.request(address, { headers: { ...headers, ...signedIn } });
  // Does a browser's part: keeps name and value of each cookie and drops what follows the first
  // semicolon, such as the path.
  const cookie = first.headers
    .getSetCookie()
    .map((line) => line.split(';')[0])
    .join('; ');
  const next = await backend.request(address, { headers: { ...headers, cookie } });
  expect([await first.text(), await next.text()]).toEqual(
    Array(2).fill(expect.stringContaining('Hi Paula!')),
  );
});
