import { defineConfig } from '@playwright/test';

const PORT = process.env.PORT ?? '8090';
/** Where an app already runs, as after `npm start`. Without it the last export is served. */
const { APP_URL } = process.env;

export default defineConfig({
  testDir: 'tests',
  testMatch: '**/*.journey.ts',
  fullyParallel: true,
  timeout: 60_000,
  // A cold start of the app takes its time on a busy machine.
  expect: { timeout: 15_000 },
  // A journey that passes only at the second try has found a race.
  retries: 0,
  forbidOnly: Boolean(process.env.CI),
  workers: process.env.CI ? 4 : undefined,
  reporter: 'list',
  use: {
    baseURL: APP_URL ?? `http://localhost:${PORT}`,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    // Else the app would ask for them after each sign-in.
    permissions: ['notifications'],
    // Taking its pictures would cost as much as all else that a journey does.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
  webServer: APP_URL
    ? undefined
    : {
        command: 'node scripts/preview.mjs --built',
        url: `http://localhost:${PORT}`,
        env: { PORT },
        reuseExistingServer: false,
      },
});
