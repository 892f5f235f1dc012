import { defineConfig } from '@playwright/test';

import journeys from '../../playwright.config';

const PORT = process.env.START_PORT ?? '8091';
const ADDRESS = `http://localhost:${PORT}`;

/** The journeys run against an exported build. This one runs against the development server, which builds on request. */
export default defineConfig({
  testMatch: 'npmStart.check.ts',
  outputDir: '../../test-results/npmStart',
  timeout: 600_000,
  expect: { timeout: 120_000 },
  reporter: journeys.reporter,
  use: { ...journeys.use, baseURL: ADDRESS },
  webServer: {
    command: 'npm start',
    cwd: '../..',
    url: ADDRESS,
    env: { PORT, BROWSER: 'none' },
    timeout: 300_000,
  },
});
