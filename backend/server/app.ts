/*
 * Builds the Hono app that receives requests and gives each one a world, the demo data that its
 * calls read and change. Calls under /api are logged, may be answered by an interference set up
 * earlier, and otherwise go to the handler that the answers table holds for their path. Refusals
 * come as an err record with a code and a message, whether an answer threw, a route failed or
 * nothing matched. Log, sessions and interferences live in the world, so requests that name
 * different worlds do not affect each other.
 */
import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';

import { operations } from '@/data/api/operations';

import { geocoder } from '../salons/geocoder';
import { site } from '../site';

import type { ApiPath } from './answer';
import { ApiError } from './answer';
import { answers } from './answers';
import { control } from './control';
import type { Interference, LoggedCall, World } from './world';
import { worldNamed } from './world';

/**
 * Bindings gives answerCall the Node request, whose socket it can cut; Variables holds what the
 * first middleware sets.
 */
export type Env = { Bindings: HttpBindings; Variables: { world: World; worldName: string } };

/** The local back end: the API, the maker's web pages and, for demos and tests, its control surface. */
export function createBackend({ withControl }: { withControl: boolean }) {
  const app = new Hono<Env>();
  // Registered before the routes because Hono runs handlers in that order, and the routes read
  // world and worldName. The header wins over the cookie.
  app.use(async (context, next) => {
    const name = context.req.header('x-world') ?? getCookie(context, 'x-world') ?? 'default';
    context.set('worldName', name);
    context.set('world', worldNamed(name));
    await next();
  });
  app.all('/api/*', answerCall);
  app.route('/site', site);
  app.route('/maps', geocoder);
  if (withControl) app.route('/control', control);
  app.notFound((context) => context.json(errorRecord('NOT_FOUND', 'There is nothing here'), 404));
  // Gets what is thrown outside answer, for example when a control route cannot parse its body.
  app.onError((error, context) => {
    const { status, json } = refusal(error);
    return context.json(json, status);
  });
  return app;
}

const errorRecord = (code: string, message: string) => ({ err: { code, message } });

/**
 * An ApiError keeps its own status and code. Anything else is printed and becomes a 400.
 */
function refusal(error: unknown) {
  if (error instanceof ApiError) {
    return { status: error.status, json: errorRecord(error.code, error.message) };
  }
  // Only unexpected input gets here: what the app itself sends is covered by tests.
  console.error(error);
  return { status: 400 as const, json: errorRecord('BAD_REQUEST', 'That request makes no sense') };
}

/**
 * Turns the operations table into a lookup from path to HTTP method, which answer uses to refuse a
 * wrong one.
 */
const methods: Record<string, string> = Object.fromEntries(
  Object.values(operations).flatMap((rows) => Object.values(rows).map(({ path, method }) => [path, method])),
);

async function answerCall(context: Context<Env>) {
  const { world } = context.var;
  const { method } = context.req;
  const path = context.req.path.slice('/api'.length);
  const query = queryOf(context);
  // A body that is not JSON counts as empty, so the handler itself refuses what is missing: a
  // login sent that way gets 401, not 400.
  const body = method === 'POST' ? await context.req.json().catch(() => ({})) : undefined;
  const call: LoggedCall = { method, path, query, headers: context.req.header(), body };
  // Logged before any delay or drop, so that those calls show up too. The status is filled in
  // later on the same object.
  world.log(call);

  const interference = takeInterference(world, path, query);
  if (interference?.delayMs) await new Promise((resolve) => setTimeout(resolve, interference.delayMs));
  if (interference?.drop) {
    context.env.incoming.socket.destroy();
    return context.body(null);
  }

  // A status or a body replaces the answer, and the handler does not run, so it changes nothing in
  // the world. A status of 500 alone sends the FAILED record; a body alone goes out with 200. With
  // just a delay, the real answer follows.
  const { status, json } =
    interference?.status || interference?.body !== undefined
      ? {
          status: interference.status ?? 200,
          json: interference.body ?? errorRecord('FAILED', 'Something went wrong'),
        }
      : answer(world, call);
  call.status = status;
  // On a phone there is no page whose address would complete those of pictures.
  const { origin } = new URL(context.req.url);
  // Handlers that return nothing send {}. Matching the quote limits this to texts that start with
  // /site/, and also finds them inside JSON kept as text, where the quote is escaped.
  const text = JSON.stringify(json ?? {}).replaceAll('"/site/', `"${origin}/site/`);
  return context.body(text, status as 200, { 'content-type': 'application/json' });
}

/** Lists come as "codes[]=a&codes[]=b". */
function queryOf(context: Context<Env>) {
  const named = Object.entries(context.req.queries()).map(([name, values]) =>
    name.endsWith('[]') ? [name.slice(0, -2), values] : [name, values[0]],
  );
  return Object.fromEntries(named) as Record<string, string>;
}

function takeInterference(
  world: World,
  path: string,
  query: Record<string, string>,
): Interference | undefined {
  // The call may carry more parameters than the interference names, but not other values for
  // those. The first match in order of setting up is used, and one of its times is spent.
  const found = world.interferences.find(
    (one) =>
      one.path === path && one.timesLeft > 0 && one.query.every(([name, value]) => query[name] === value),
  );
  if (found) found.timesLeft -= 1;
  return found;
}

function answer(world: World, { method, path, query, headers, body }: LoggedCall) {
  // What the app reports of its customers is only written down.
  if (path === '/events') return { status: 200, json: {} };
  const reply = Object.hasOwn(answers, path) ? answers[path as ApiPath] : undefined;
  if (!reply) return { status: 404, json: errorRecord('NOT_FOUND', `There is no ${path}`) };
  if (method !== methods[path]) {
    return { status: 405, json: errorRecord('WRONG_METHOD', `${path} takes ${methods[path]}`) };
  }

  const token = headers['x-cust-auth'] ?? '';
  const signedIn = world.signedInWith(token);
  // A token that no session knows is refused instead of being treated as a guest's, while a call
  // without a token acts on the guest account.
  if (token && !signedIn) return { status: 401, json: errorRecord('TOKEN_EXPIRED', 'Please sign in again') };

  const sent =
    method === 'GET' ? query : body && typeof body === 'object' ? (body as Record<string, unknown>) : {};
  try {
    const json = reply({
      world,
      account: signedIn ?? world.guest,
      isSignedIn: Boolean(signedIn),
      token,
      sent,
      query,
    });
    return { status: 200, json };
  } catch (error) {
    // Caught here and not left to onError, so that answerCall goes on to note the status in the
    // log.
    return refusal(error);
  }
}
