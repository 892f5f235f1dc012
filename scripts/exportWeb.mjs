import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';

import { fail, run } from './environment.mjs';
import { startInParts } from './startInParts.mjs';

const FOLDER = 'dist';
/**
 * Of the scripts that a browser needs before its first picture, compressed as a host would send them. Reanimated alone
 * would take the start past it.
 */
const START_LIMIT_KB = 480;

run('Exporting', 'npx', ['expo', 'export', '--platform', 'web', '--output-dir', FOLDER], {
  CI: '1',
  EXPO_NO_TELEMETRY: '1',
  // What nothing imports is left out, which makes the browser start in half the time.
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  // No module changes an export later, so none needs a getter for each.
  EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
});
startInParts(FOLDER);

const compressed = (address) =>
  brotliCompressSync(readFileSync(join(FOLDER, address)), {
    params: { [constants.BROTLI_PARAM_QUALITY]: 5 },
  });
const scripts = [...readFileSync(join(FOLDER, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g)];
const size = Math.round(scripts.reduce((sum, [, address]) => sum + compressed(address).length, 0) / 1000);
console.log(`\nThe start has ${size} kB of compressed scripts, of at most ${START_LIMIT_KB}.`);
if (size > START_LIMIT_KB) fail('Something that belongs to the later screens has come into the start.');
