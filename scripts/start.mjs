import { PORT, installPackages, run, serve } from './environment.mjs';

installPackages();
run('Demo customers', 'node', ['--import', 'tsx', 'backend/server/printDemo.ts'], { PORT });
console.log('\nThe first page takes a while to build. Press Ctrl+C to stop.\n');
serve('npx', ['expo', 'start', '--port', PORT], { EXPO_NO_TELEMETRY: '1' });
