// [RUNS=3] npm run bench -- [--built] [start] [taps] [frames] [shift] [heap]
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ROOT, exportWeb, installBrowser, installPackages, run } from './environment.mjs';

installPackages();
const CHROMIUM = installBrowser();
if (!process.argv.includes('--built')) exportWeb();

const rows = process.argv.slice(2).filter((argument) => argument !== '--built');
const blankBuild = !rows.length || rows.includes('start') ? buildBlankApp() : '';
run('Measuring', 'node', ['--import', 'tsx', 'scripts/bench/measure.mts', blankBuild, ...rows], {
  ...(CHROMIUM && { CHROMIUM }),
});

/** An app with one text, built from the same packages: no app on them starts faster. */
function buildBlankApp() {
  const folder = mkdtempSync(join(tmpdir(), 'blank-app-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  cpSync('scripts/bench/blankApp', folder, { recursive: true });
  symlinkSync(join(ROOT, 'node_modules'), join(folder, 'node_modules'));
  run('Building a blank app', 'npx', ['expo', 'export', '--platform', 'web', folder], {
    CI: '1',
    EXPO_NO_TELEMETRY: '1',
  });
  return join(folder, 'dist');
}
