/*
 * Installs what the checks need, runs the static checks, unit tests and builds side by side, and
 * then the two browser suites one after the other.
 */
import { installBrowser, installPackages, run, runTogether } from './environment.mjs';

installPackages();
const CHROMIUM = installBrowser();
await runTogether({
  Types: ['npx', 'tsc', '--noEmit'],
  Lint: ['npx', 'eslint', '--max-warnings', '0', '.'],
  'Unused code': ['npx', 'knip', '--no-progress'],
  Format: ['npx', 'prettier', '--check', '.'],
  'Unit and component tests': ['npx', 'jest', '--ci', '--maxWorkers', '50%'],
  'Web build': ['node', 'scripts/exportWeb.mjs'],
  Phones: ['node', 'scripts/checkPhones.mjs'],
});

/**
 * Without a value from `installBrowser` the variable is left out altogether, not passed on as
 * "undefined".
 */
const browser = CHROMIUM ? { CHROMIUM } : {};
run('npm start', 'npx', ['playwright', 'test', '--config', 'tests/npmStart'], browser);
run('Browser journeys', 'npx', ['playwright', 'test'], browser);
console.log('\nEverything passed.');
