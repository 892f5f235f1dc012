/*
 * Serves the files of a folder and gives the app's index.html for other addresses. A request is
 * first mapped to a file; then a missing file, a page and a found file each get their own kind of
 * answer. Texts go out in Brotli form if the browser takes it, and the compressed copies are kept
 * in memory.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { unescape } from 'node:querystring';
import { brotliCompressSync, constants } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/**
 * Brotli's default quality is its highest and slowest; a middle one shortens the wait on a file's
 * first request.
 */
const QUICKLY = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

/** Answers with the files of an exported web build, compressed, the way its host would. */
export function webBuild(folder: string) {
  const compressed = new Map<string, Buffer>();
  function compress(file: string) {
    // The copy is kept by path until the process ends, so a file changed under the same name needs
    // a restart.
    const content = compressed.get(file) ?? brotliCompressSync(readFileSync(file), QUICKLY);
    compressed.set(file, content);
    return content;
  }

  return (request: IncomingMessage, response: ServerResponse) => {
    const { pathname } = new URL(request.url ?? '/', 'http://local');
    // Decoded before it is normalized, so that encoded dots and slashes are resolved as well.
    const asked = join(folder, normalize(unescape(pathname)));
    const isFile = existsSync(asked) && statSync(asked).isFile();
    // A missing "/gone.js" must not get the page's HTML, while "/shop" has no extension and goes
    // on to the page.
    if (!isFile && /\.\w+$/.test(pathname)) return response.writeHead(404).end();

    // Every address without a file of its own is a page of the app.
    if (!isFile) {
      // Read anew each time and sent without the long cache time, so a new build's page, with its
      // new file names, is picked up.
      return response
        .writeHead(200, { 'content-type': TYPES['.html'] })
        .end(readFileSync(join(folder, 'index.html')));
    }
    const type = TYPES[extname(asked)] ?? 'application/octet-stream';
    // File names hold a hash of their content.
    const headers = { 'content-type': type, 'cache-control': 'public, max-age=31536000, immutable' };
    // PNG, JPEG and WebP are compressed already and go out as they are.
    const isText =
      /text|json|svg|ttf|wasm/.test(type) && /\bbr\b/.test(String(request.headers['accept-encoding']));
    return isText
      ? response.writeHead(200, { ...headers, 'content-encoding': 'br' }).end(compress(asked))
      : response.writeHead(200, headers).end(readFileSync(asked));
  };
}
