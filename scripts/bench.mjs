import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ROOT, exportWeb, installBrowser, installPackages, run } from './environment.mjs';

installPackages();
const CHROMIUM = installBrowser();
if (!process.argv.includes('--built')) exportWeb();

/** An app with one text, built from the same packages: no app on them starts faster. */
const blankApp = mkdtempSync(join(tmpdir(), 'blank-app-'));
process.on('exit', () => rmSync(blankApp, { recursive: true, force: true }));
cpSync('scripts/bench/blankApp', blankApp, { recursive: true });
symlinkSync(join(ROOT, 'node_modules'), join(blankApp, 'node_modules'));
run('Building a blank app', 'npx', ['expo', 'export', '--platform', 'web', blankApp], {
  CI: '1',
  EXPO_NO_TELEMETRY: '1',
});

run('Measuring', 'node', ['--import', 'tsx', 'scripts/bench/measure.mts', join(blankApp, 'dist')], {
  ...(CHROMIUM && { CHROMIUM }),
});
