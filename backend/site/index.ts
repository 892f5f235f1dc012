import { randomUUID } from 'node:crypto';

import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { Env } from '../server/app';
import type { World } from '../server/world';
import { effects } from '../tryOn/effects';

import { googleAccounts } from './googleAccounts';
import { payLaterWidget } from './payLaterWidget';
import { pictures } from './pictures';
import { elsewhere, website } from './website';

interface Visit {
  uri: string;
  headers?: Record<string, string>;
  form?: Record<string, string>;
}

const OWN_HOST = /^(www\.)?velmora\.example$/;
const APP_HEADER = 'x-velmora-ios';
const MOST_VISITS = 100;
const MOST_REDIRECTS = 5;

/** Answers for the whole web, so that the app needs no network. */
function answer({ uri, headers, form }: Visit, world: World) {
  const request = new Request(uri, {
    headers,
    ...(form && { method: 'POST', body: new URLSearchParams(form) }),
  });
  return (OWN_HOST.test(new URL(uri).host) ? website : elsewhere).fetch(request, { world });
}

/** The page that a visit ends on. */
async function load(visit: Visit, world: World, redirects = 0): Promise<Response> {
  const response = await answer(visit, world);
  const next = response.headers.get('location');
  if (!next || redirects === MOST_REDIRECTS) return response;
  return load({ uri: new URL(next, visit.uri).href, headers: visit.headers }, world, redirects + 1);
}

/** Serves the files of a folder under the name that comes first in their address. */
const files = (root: string) =>
  serveStatic({ root, rewriteRequestPath: (path) => path.split('/').slice(3).join('/') });

const visits = new Map<string, Visit & { world: World }>();

/** What the maker and others have on the web. */
export const site = new Hono<Env>()
  .route('/pictures', pictures)
  .route('/google-accounts', googleAccounts)
  .get('/afterpay/widget.js', (context) =>
    context.body(payLaterWidget, 200, { 'content-type': 'text/javascript' }),
  )
  .get('/try-on/products', (context) => context.json(effects))
  .use('/videos/*', files('backend/site/videos'))
  .use(
    '/images/*',
    serveStatic({ root: 'backend/site/images', rewriteRequestPath: (path) => path.split('/').at(-1)! }),
  )
  .use('/fonts/*', files('node_modules/@expo-google-fonts'))
  /** The app's frame can't send headers with a page: it leaves them here and gets an address to use once. */
  .post('/visits', async (context) => {
    const visit = await context.req.json<Visit>();
    if (!URL.canParse(visit.uri)) return context.json({}, 400);
    const id = randomUUID();
    visits.set(id, { ...visit, world: context.var.world });
    if (visits.size > MOST_VISITS) visits.delete(visits.keys().next().value!);
    return context.json({ address: `/site/visits/${id}` });
  })
  .get('/visits/:id', async (context) => {
    const id = context.req.param('id');
    const visit = visits.get(id);
    visits.delete(id);
    context.header('cache-control', 'no-store');
    if (visit) return load(visit, visit.world);
    return context.html(`<script>parent.postMessage({ type: 'reloaded' }, location.origin)</script>`);
  })
  /** The same pages in a window of their own, and in a phone's web view. */
  .all('/web/*', async (context) => {
    const { pathname, search } = new URL(context.req.url);
    const uri = `https://${pathname.slice('/site/web/'.length)}${search}`;
    const isForm = context.req.method === 'POST';
    const form = isForm ? Object.fromEntries(new URLSearchParams(await context.req.text())) : undefined;
    const { cookie = '', [APP_HEADER]: isApp } = context.req.header();
    const headers = { cookie, ...(isApp && { [APP_HEADER]: isApp }) };
    const page = await answer({ uri, headers, form }, context.var.world);
    // A web view sends the app's cookies with its first page alone: the site has to set them.
    for (const pair of isApp && cookie ? cookie.split('; ') : [])
      context.header('set-cookie', `${pair}; Path=/site/web/${new URL(uri).host}; HttpOnly`, {
        append: true,
      });
    const next = page.headers.get('location');
    if (next) return context.redirect(new URL(next, uri).href.replace('https://', '/site/web/'), 303);
    return context.newResponse(page.body, page);
  });
