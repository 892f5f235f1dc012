import type { IncomingMessage, ServerResponse } from 'node:http';

import { getRequestListener } from '@hono/node-server';

import { createBackend } from './app';

type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  next: (error?: unknown) => void,
) => unknown;

const OWN_PATHS = /^\/(api|site|maps|control)(\/|$)/;

/** Not every text that a browser can send as an address is one. */
function isAddress(url: string) {
  try {
    return Boolean(decodeURI(new URL(url, 'http://local').pathname));
  } catch {
    return false;
  }
}

/** Puts the back end in front of another handler, under the same address. */
export function localBackend(other: Handler) {
  const answer = getRequestListener(createBackend({ withControl: true }).fetch, {
    overrideGlobalObjects: false,
  });
  return (request: IncomingMessage, response: ServerResponse, next: () => void = () => {}) => {
    const { url = '/' } = request;
    if (!isAddress(url)) return response.writeHead(400).end();
    return OWN_PATHS.test(url) ? answer(request, response) : other(request, response, next);
  };
}
