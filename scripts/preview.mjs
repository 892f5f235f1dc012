/*
 * Serves the preview back end, exporting the web build first unless `--built` is given.
 */
import { exportWeb, installPackages, serve } from './environment.mjs';

installPackages();
if (!process.argv.includes('--built')) exportWeb();
serve('node', ['--import', 'tsx', 'backend/server/preview.ts']);
