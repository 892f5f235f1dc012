import { PORT, installPackages, run, serve } from './environment.mjs';

installPackages();
run('Demo customers', 'node', ['--import', 'tsx', 'backend/server/printDemo.ts'], { PORT });
console.log('\nThe first page takes a while to build. Press Ctrl+C to stop.\n');
// Not through npx, which wouldn’t pass on the signal to end.
serve('node', ['node_modules/expo/bin/cli', 'start', '--port', PORT], { EXPO_NO_TELEMETRY: '1' });
