/*
 * Sends real HTTP requests to a server that has the local back end in front of a handler answering
 * "app". The table checks which side answers an address and how bad input is refused; the last
 * test checks that worlds stay apart. One server serves all the tests, so what must not mix is
 * kept in worlds of its own.
 */
import type { IncomingMessage, RequestOptions, Server } from 'node:http';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';

import { localBackend } from './middleware';

let server: Server;
beforeAll((done) => {
  // Port 0 lets the system pick a free port, which ask reads back from the server.
  server = createServer(localBackend((_, response) => (response as any).end('app'))).listen(0, done);
});
afterAll((done) => {
  server.close(done);
});

/**
 * Node's own request sends the path as written and lets a test set the host header. Without a
 * shared agent, no idle connection is left to hold up server.close.
 */
async function ask(path: string, { body, ...options }: RequestOptions & { body?: string } = {}) {
  const { port } = server.address() as AddressInfo;
  const response = await new Promise<IncomingMessage>((resolve, reject) =>
    request({ port, path, agent: false, ...options }, resolve)
      .on('error', reject)
      .end(body),
  );
  return { status: response.statusCode, text: (await response.toArray()).join('') };
}

const inWorld = (name: string) => ({ headers: { cookie: `x-world=${name}` } });
const post = { method: 'POST' };

// An empty code means that just the status is checked. The first two refusals are for a broken
// percent escape and for an address without a host, both turned down before any route. "no JSON"
// gives 401 at the login, where it counts as an empty body, but 400 at the control route, which
// does not catch it.
it.each<[path: string, options: Parameters<typeof ask>[1], status: number, code: string]>([
  ['/shop', {}, 200, ''],
  ['/%E0%A4%A', {}, 400, ''],
  ['//', {}, 400, ''],
  ['/api/constructor', {}, 404, 'NOT_FOUND'],
  ['/api/logout', {}, 405, 'WRONG_METHOD'],
  ['/api/loginWithEmail', { ...post, body: 'no JSON' }, 401, 'INVALID_CREDENTIALS'],
  ['/api/getOrders', { headers: { 'x-cust-auth': 'made up' } }, 401, 'TOKEN_EXPIRED'],
  ['/control/log', {}, 200, ''],
  ['/control/log', { headers: { host: 'elsewhere.example' } }, 404, 'NOT_FOUND'],
  ['/control/reset', { ...post, headers: { origin: 'https://elsewhere.example' } }, 404, 'NOT_FOUND'],
  ['/control/next', { ...post, body: 'no JSON' }, 400, 'BAD_REQUEST'],
  ['/control/reset', { ...post, body: '{"now":"some day"}' }, 400, 'BAD_REQUEST'],
])('%s with %j answers %d', async (path, options, status, code) => {
  // The back end prints unexpected errors, which some of these rows cause on purpose.
  jest.spyOn(console, 'error').mockImplementation();
  const answer = await ask(path, options);
  expect(answer.status).toBe(status);
  if (code) expect(JSON.parse(answer.text)).toEqual({ err: { code, message: expect.any(String) } });
});

it('starts only the world anew that the cookie names', async () => {
  const calls = async (name: string) => JSON.parse((await ask('/control/log', inWorld(name))).text).length;
  await ask('/api/getOrders', inWorld('one'));
  await ask('/api/getOrders', inWorld('other'));
  await ask('/control/reset', { ...post, ...inWorld('one') });
  // Reading the log is not itself logged, as it goes through a control route. So "one" has an
  // empty log after its reset, and "other" still has its single call.
  expect([await calls('one'), await calls('other')]).toEqual([0, 1]);
});
