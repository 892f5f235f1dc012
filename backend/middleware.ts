/*
 * Routes each Node request either to the local back end, created once per localBackend call, or to
 * the handler behind it, judging by path alone.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

import { getRequestListener } from '@hono/node-server';

import { createBackend } from './app';

type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  next: (error?: unknown) => void,
) => unknown;

/**
 * The name must end there or at a slash: /site/pictures matches, /sitemap doesn't.
 */
const OWN_PATHS = /^\/(api|site|control)(\/|$)/;

/** Puts the back end in front of another handler, under the same address. */
export function localBackend(other: Handler) {
  const answer = getRequestListener(createBackend({ withControl: true }).fetch, {
    overrideGlobalObjects: false,
  });
  return (request: IncomingMessage, response: ServerResponse, next: () => void = () => {}) =>
    OWN_PATHS.test(request.url ?? '') ? answer(request, response) : other(request, response, next);
}
