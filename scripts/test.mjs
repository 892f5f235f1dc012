import { exportApp, installBrowser, installPackages, run } from './environment.mjs';

installPackages();
const CHROMIUM = installBrowser();
run('Types', 'npx', ['tsc', '--noEmit']);
run('Lint', 'npx', ['eslint', '--max-warnings', '0', '.']);
run('Unit and component tests', 'npx', ['jest', '--ci']);
exportApp('--platform', 'web');
run('Browser journeys', 'npx', ['playwright', 'test'], CHROMIUM ? { CHROMIUM } : {});
console.log('\nEverything passed.');
