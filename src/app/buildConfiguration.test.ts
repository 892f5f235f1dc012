/*
 * Evaluates the app's build configuration under different environment variables and checks what
 * comes out: when it refuses to build, which optional parts it contains and which web addresses
 * Android hands to the app.
 */
import defaults from '@/platform/settings/defaults.json';

/**
 * Loads the configuration afresh with the settings laid over the current environment. The module
 * registry is emptied first, as a second call would else get the result of the first. The
 * environment is put back even when loading throws, which the test of the refused build relies on.
 */
function configured(settings: Record<string, string>) {
  const { env } = process;
  process.env = { ...env, ...settings };
  try {
    jest.resetModules();
    return jest.requireActual('../../app.config.js');
  } finally {
    process.env = env;
  }
}

it('refuses a store build without a back end', () => {
  expect(() => configured({ IS_PRODUCTION: 'true' })).toThrow('needs API_URL');
  expect(() => configured({ IS_PRODUCTION: 'true', API_URL: 'https://api.velmora.example' })).not.toThrow();
});

it('passes on push configuration and crash reporting only where they are set', () => {
  const reporting = ['@sentry/react-native/expo', { organization: 'velmora', project: 'app' }];
  const set = configured({
    GOOGLE_SERVICES_FILE: './google.json',
    SENTRY_ORG: 'velmora',
    SENTRY_PROJECT: 'app',
  });
  expect(set.android.googleServicesFile).toBe('./google.json');
  expect(set.plugins).toContainEqual(reporting);
  // Searches the whole configuration as text, so that a leftover anywhere in it is found.
  expect(JSON.stringify(configured({}))).not.toMatch(/sentry|googleServicesFile/);
});

// The root must be claimed as an exact path: as the prefix "/" it would also match "/blog/post",
// which has to stay in the browser.
it.each([
  ['https://www.velmora.example/cart', true],
  ['https://www.velmora.example/', true],
  ['https://www.velmora.example/blog/post', false],
  [defaults.TERMS_AND_CONDITIONS_URL, false],
  [defaults.PRIVACY_POLICY_URL, false],
  [defaults.FAQ_URL, false],
  [defaults.DELETE_ACCOUNT_URL, false],
])('has Android bring %s to the app: %s', (address, isClaimed) => {
  const { pathname } = new URL(address);
  const claims: { path?: string; pathPrefix?: string }[] = configured({}).android.intentFilters[0].data;
  expect(
    claims.some(
      ({ path, pathPrefix }) => path === pathname || (pathPrefix && pathname.startsWith(pathPrefix)),
    ),
  ).toBe(isClaimed);
});
