/**
 * Assembles the Expo app configuration from checked-in defaults, the environment and a list of
 * claimed link paths. Environment values are gathered first, then laid over the defaults, and the
 * result feeds the link hosts and the URL schemes. A store build without a back end address stops
 * here, before a configuration is exported. Optional plugins are lists of one or no entry, so that
 * they can be spread into the plugin list without leaving holes.
 */
const claimedPaths = require('./src/navigation/links/claimedPaths.json');
const defaults = require('./src/platform/settings/defaults.json');

/**
 * The keys of the defaults decide which variables count, so a new setting needs an entry there
 * before the environment can change it. An empty variable counts as not set and leaves the
 * default. Values from here are strings, which is why IS_PRODUCTION is compared with 'true'.
 */
const settings = Object.fromEntries(
  Object.keys(defaults)
    .filter((key) => process.env[key])
    .map((key) => [key, process.env[key]]),
);
/**
 * The later spread wins: with WEB_URL set in the environment, that value replaces the default,
 * while an unset WEB_URL_WWW keeps its own.
 */
const { CUSTOM_URL_SCHEME, WEB_URL, WEB_URL_WWW, WEB_URL_LINKS, WEB_URL_LINKS_WWW, GOOGLE_CLIENT_ID_IOS } = {
  ...defaults,
  ...settings,
};
// Looks at the environment's values and not at the merged ones, because a default API_URL must not
// satisfy the check.
if (settings.IS_PRODUCTION === 'true' && !settings.API_URL) {
  throw new Error('A store build (IS_PRODUCTION) needs API_URL: customers can’t reach the local back end.');
}
/**
 * Read straight from the environment, so these build inputs need no entry in the defaults.
 */
const { GOOGLE_SERVICES_FILE, SENTRY_ORG, SENTRY_PROJECT } = process.env;
/**
 * Bare host names without a scheme: iOS gets them behind "applinks:", Android as the host of an
 * intent filter.
 */
const linkHosts = [WEB_URL, WEB_URL_WWW, WEB_URL_LINKS, WEB_URL_LINKS_WWW];
/** The beginning of the links that the push service puts into its messages. */
const TRACKED_MESSAGES = '/a/';

const FACE_ID_USAGE = 'Velmora uses Face ID to sign you in.';
/** Google returns to an iPhone's app by the client id written backwards. */
const googleSignIn = GOOGLE_CLIENT_ID_IOS
  ? [
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: GOOGLE_CLIENT_ID_IOS.split('.').reverse().join('.') },
      ],
    ]
  : [];

/** Sends the build's source maps, without which crash reports can't be read. */
const crashReporting =
  SENTRY_ORG && SENTRY_PROJECT
    ? [['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]]
    : [];

// Both platforms claim the same hosts, but the Android filter also narrows the paths: "/" matches
// exactly, the others as prefixes. Under extra the app finds just what the environment has set,
// not the defaults.
module.exports = {
  name: 'Velmora',
  slug: 'velmora',
  version: require('./package.json').version,
  scheme: CUSTOM_URL_SCHEME,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/launcher/appIcon.png',
  ios: {
    bundleIdentifier: 'example.velmora.app',
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      NSCameraUsageDescription: 'Velmora uses the camera to show you in another color and to your Colorist.',
      NSMicrophoneUsageDescription: 'Velmora uses the microphone so that your Colorist can hear you.',
      NSPhotoLibraryUsageDescription: 'Velmora uses the photos of your hair that you choose.',
    },
  },
  android: {
    package: 'example.velmora.app',
    googleServicesFile: GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: {
      foregroundImage: './src/assets/launcher/adaptiveIcon.png',
      backgroundColor: '#53284f',
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        // Android takes each path at each host. What the app opens in the browser must not come back to it.
        data: [
          { scheme: 'https' },
          ...linkHosts.map((host) => ({ host })),
          { path: '/' },
          ...[...claimedPaths, TRACKED_MESSAGES].map((pathPrefix) => ({ pathPrefix })),
        ],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/launcher/appIcon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './src/assets/launcher/splash.png', imageWidth: 140, backgroundColor: '#f7f3f2' },
    ],
    'expo-apple-authentication',
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Velmora uses your location to show the salons near you.',
        // What the app never asks for needs no reason.
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-local-authentication', { faceIDPermission: FACE_ID_USAGE }],
    ['expo-secure-store', { faceIDPermission: FACE_ID_USAGE }],
    ['react-native-maps', { androidGoogleMapsApiKey: settings.GOOGLE_MAPS_KEY }],
    ...googleSignIn,
    ...crashReporting,
  ],
  extra: { settings },
};
