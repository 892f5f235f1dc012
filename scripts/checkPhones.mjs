/** Checks what the stores get: opens the screens of both phones' scripts in Node, and makes the native projects. */
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ROOT, run, runTogether } from './environment.mjs';

const scratch = mkdtempSync(join(tmpdir(), 'phones-'));
process.on('exit', () => rmSync(scratch, { recursive: true }));

const bundles = join(scratch, 'bundles');
run('Exporting', 'npx', [
  ...['expo', 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', bundles],
  // As text, which both Hermes and Node take.
  ...['--no-bytecode', '--no-minify'],
  // The other checks run beside it.
  ...['--max-workers', '2'],
]);

// In a copy, since making them also rewrites package.json.
const project = join(scratch, 'project');
for (const part of ['package.json', 'app.config.js', 'src'])
  cpSync(part, join(project, part), { recursive: true });
symlinkSync(join(ROOT, 'node_modules'), join(project, 'node_modules'));

const walk = (os) => ['node', '--import', 'tsx', 'tests/phones/walk.ts', os, bundles];
await runTogether({
  'Screens on Android': walk('android'),
  'Screens on iPhones': walk('ios'),
  'Native projects': ['npx', 'expo', 'prebuild', '--no-install', project],
});
