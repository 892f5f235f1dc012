import { Buffer } from 'node:buffer';
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('..', import.meta.url));
process.chdir(ROOT);

export const PORT = process.env.PORT ?? '8081';

export function fail(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

/** Runs a command to its end and stops everything when it fails. */
export function run(title, command, args, env = {}) {
  console.log(`\n▸ ${title}`);
  const { status, error } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  if (status !== 0) fail(`${title}: failed${error ? ` (${error.message})` : ''}.`);
}

/** Runs commands side by side, prints what each said when it ends, and stops everything when one has failed. */
export async function runTogether(commands) {
  console.log(`\n▸ Side by side: ${Object.keys(commands).join(', ')}`);
  const failures = await Promise.all(
    Object.entries(commands).map(async ([title, [command, ...args]]) => {
      const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'pipe'] });
      const output = [];
      for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
      const [status] = await once(child, 'close');
      console.log(`\n▸ ${title}: ${status === 0 ? 'passed' : 'failed'}\n${Buffer.concat(output)}`);
      return status === 0 ? [] : [title];
    }),
  );
  if (failures.flat().length) fail(`${failures.flat().join(', ')}: failed.`);
}

/** Starts a command that lasts until this process ends, and ends with it. */
export function serve(command, args, env = {}) {
  const child = spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  child.on('exit', (code) => process.exit(code ?? 0));
}

function checkNode() {
  const [major, minor, patch] = process.versions.node.split('.').map(Number);
  const isRecent = major > 20 || (major === 20 && (minor > 19 || (minor === 19 && patch >= 4)));
  if (!isRecent) fail(`Velmora needs Node 20.19.4 or later; this is ${process.versions.node}.`);
}

const packagesIn = (lockFile) => JSON.parse(readFileSync(lockFile, 'utf8')).packages;

function arePackagesInstalled() {
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) => !path || optional || installed[path]?.version === version,
  );
}

/** Installs the packages of the lock file unless they are there. */
export function installPackages() {
  checkNode();
  if (arePackagesInstalled()) return;
  // No package needs its install script here, and some of them download programs that nothing uses.
  run('Installing packages', 'npm', ['ci', '--ignore-scripts', '--no-audit', '--no-fund']);
}

export const exportWeb = () => run('Web build', 'node', ['scripts/exportWeb.mjs']);

/** The first has no windows to draw, and does a journey with half the work. */
const BROWSERS = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

function findBrowser() {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM) return CHROMIUM;
  const places = BROWSERS.flatMap((name) => PATH.split(delimiter).map((folder) => join(folder, name)));
  return places.find((place) => existsSync(place));
}

/** The browser for the journeys: Chromium on PATH or in CHROMIUM, else one that gets installed. */
export function installBrowser() {
  const found = findBrowser();
  if (found) return found;

  const isDebian = existsSync('/etc/debian_version');
  if (isDebian && process.getuid?.() === 0) {
    run('Installing Chromium', 'sh', [
      '-c',
      'apt-get update -qq && apt-get install -y -qq chromium-headless-shell',
    ]);
    return findBrowser() ?? fail('Chromium was installed but is not on PATH. Set CHROMIUM to its place.');
  }
  run('Installing Chromium', 'npx', ['playwright', 'install', 'chromium']);
  return undefined;
}
