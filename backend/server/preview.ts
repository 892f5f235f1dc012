import { createServer } from 'node:http';

import { localBackend } from './middleware';
import { webBuild } from './webBuild';

/** Serves the exported web build with the local back end in front of it. */
const PORT = Number(process.env.PORT ?? 8081);

createServer(localBackend(webBuild('dist'))).listen(PORT, () =>
  console.log(`Velmora: http://localhost:${PORT}`),
);
