import { exportApp, installPackages, serve } from './environment.mjs';

installPackages();
if (!process.argv.includes('--built')) exportApp('--platform', 'web');
serve('node', ['--import', 'tsx', 'backend/server/preview.ts']);
