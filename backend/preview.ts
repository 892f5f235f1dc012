import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';

import { localBackend } from './middleware';

/** Serves the exported web build with the local back end in front of it. */
const FOLDER = 'dist';
const PORT = Number(process.env.PORT ?? 8081);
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
};

const server = createServer(
  localBackend((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://local');
    const file = join(FOLDER, normalize(decodeURI(pathname)));
    const isFile = existsSync(file) && statSync(file).isFile();
    // Every address without a file of its own is a page of the app.
    if (!isFile) {
      if (extname(pathname)) return response.writeHead(404).end();
      return response
        .writeHead(200, { 'content-type': TYPES['.html'] })
        .end(readFileSync(join(FOLDER, 'index.html')));
    }
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    // File names hold a hash of their content.
    const headers = { 'content-type': type, 'cache-control': 'public, max-age=31536000, immutable' };
    const isText = /text|json|svg|ttf/.test(type) && /gzip/.test(String(request.headers['accept-encoding']));
    if (!isText) return createReadStream(file).pipe(response.writeHead(200, headers));
    response.writeHead(200, { ...headers, 'content-encoding': 'gzip' });
    return createReadStream(file).pipe(createGzip()).pipe(response);
  }),
);

server.listen(PORT, () => console.log(`Velmora: http://localhost:${PORT}`));
