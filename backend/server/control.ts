import { getConnInfo } from '@hono/node-server/conninfo';
import { Hono } from 'hono';

import { advance } from '../visits/demo';

import type { Env } from './app';
import { startWorld } from './world';
import type { Interference } from './world';

const LOOPBACK = /^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/;
/** A website could give its own name this computer's address, to have its visitors' browsers ask here. */
const LOCAL_NAME = /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])$/;

/** Lets demos and tests set the scene. It answers this computer only. */
export const control = new Hono<Env>()
  .use(async (context, next) => {
    const isLocal =
      LOOPBACK.test(getConnInfo(context).remote.address ?? '') &&
      LOCAL_NAME.test(new URL(context.req.url).hostname);
    // Any page in a browser on this computer could send something here.
    const origin = context.req.header('origin');
    const isOwnOrigin = !origin || origin === new URL(context.req.url).origin;
    if (!isLocal || !isOwnOrigin) return context.notFound();
    await next();
  })
  .post('/reset', async (context) => {
    const { now } = await context.req.json().catch(() => ({}));
    startWorld(context.var.worldName, now ? new Date(now) : undefined);
    return context.json({});
  })
  .post('/next', async (context) => {
    const { path: address, times = 1, ...effect } = await context.req.json<NextCalls>();
    const { pathname, searchParams } = new URL(address, 'http://local');
    context.var.world.interferences.push({
      ...effect,
      path: pathname,
      query: [...searchParams],
      timesLeft: times,
    });
    return context.json({});
  })
  .post('/expire', (context) => {
    context.var.world.expireAccessTokens();
    return context.json({});
  })
  /** Takes a salon visit to its next state; after the last one it is paid. With a start or a timer, sets only those. */
  .post('/appointment', async (context) => {
    const { world } = context.var;
    const { appointmentId, start, timer } = await context.req.json();
    const visits = world.accounts.flatMap(({ salonFile }) => salonFile.visits);
    const visit = visits.find(({ id }) => id === Number(appointmentId));
    if (!visit) return context.notFound();
    if (start) visit.startsAt = new Date(start);
    if (timer) visit.timer = { ...timer, at: world.now() };
    if (!start && !timer) advance(visit, world.now());
    return context.json({ state: visit.states.at(-1)!.state, end: visit.end });
  })
  .get('/log', (context) => context.json(context.var.world.calls));

type NextCalls = Pick<Interference, 'status' | 'body' | 'delayMs' | 'drop'> & {
  path: string;
  times?: number;
};
