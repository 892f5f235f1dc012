const { readdirSync } = require('node:fs');

const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/** Which folders of src a folder may not import from: arrows point from screens down to the platform. */
const ABOVE = {
  platform: ['data', 'text', 'integrations', 'components', 'navigation', 'screens', 'app'],
  text: ['data', 'integrations', 'components', 'navigation', 'screens', 'app'],
  data: ['integrations', 'components', 'navigation', 'screens', 'app'],
  integrations: ['components', 'navigation', 'screens', 'app'],
  components: ['screens', 'app'],
  navigation: ['components', 'screens', 'app'],
  screens: ['app'],
};

/** What the platform layer wraps, and what to use in its place. */
const WRAPPED = [
  {
    name: 'react-native',
    importNames: ['Alert', 'Linking', 'Share', 'BackHandler', 'Modal', 'Platform', 'RefreshControl'],
    message: 'Use src/platform.',
  },
  {
    name: 'date-fns',
    importNames: ['format', 'lightFormat', 'parse'],
    message: 'Use the named formats of src/text/dates.',
  },
];

/** Vendors' kits and the phone's own modules. Gradients are the same everywhere. */
const VENDORS = {
  group: [
    ...['@iterable/*', '@mediapipe/*', '@react-native-*/*', '@segment/*', '@sentry/*', 'leaflet'],
    ...['react-native-maps', 'react-native-webview', 'expo-*', '!expo-linear-gradient'],
  ],
  message: 'Give it a facility in src/platform.',
};

const FEATURES = readdirSync('src/screens');

/** What the files of a folder may not import. */
const keptFrom = (folder, ...further) => ({
  'no-restricted-imports': [
    'error',
    {
      paths: folder === 'platform' ? [] : WRAPPED,
      patterns: [
        {
          group: ABOVE[folder].map((name) => `@/${name}/**`),
          message: `src/${folder} lies below that folder.`,
        },
        ...(folder === 'platform' ? [] : [VENDORS]),
        ...further,
      ],
    },
  ],
});

/** Controls that the design system has its own version of. */
const OWN_CONTROLS = ['Text', 'Image', 'Switch', 'TouchableOpacity'];

const insteadOfToolkit = (names) => ({
  'no-restricted-syntax': [
    'error',
    {
      selector: `ImportDeclaration[source.value='react-native'] > ImportSpecifier[imported.name=/^(${names.join('|')})$/]`,
      message: 'Use the control of that name in src/components, which has the look of the app.',
    },
  ],
});

module.exports = defineConfig([
  { ignores: ['dist/**', 'public/try-on/**', 'node_modules/**', 'android/**', 'ios/**'] },
  expo,
  {
    rules: {
      // A record's schema and its type share one name.
      '@typescript-eslint/no-redeclare': 'off',
      'import/no-named-as-default-member': 'off',
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling', 'index'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'always',
          alphabetize: { order: 'asc' },
        },
      ],
    },
  },
  // These run in Node alone, where the environment is a plain object.
  {
    files: ['art/**', 'scripts/**', 'backend/**', '*.config.*'],
    rules: { 'expo/no-env-var-destructuring': 'off' },
  },
  {
    files: ['tests/setup.ts', 'tests/phones/androidClaims.ts', 'src/app/entry.ts'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  { files: ['src/screens/**/*.tsx'], rules: insteadOfToolkit([...OWN_CONTROLS, 'Modal', 'TextInput']) },
  {
    files: ['src/components/**/*.tsx'],
    ignores: ['**/*.test.*', ...OWN_CONTROLS.map((name) => `src/components/${name}/**`)],
    rules: insteadOfToolkit(OWN_CONTROLS),
  },
  ...Object.keys(ABOVE).map((folder) => ({
    files: [`src/${folder}/**/*.{ts,tsx}`],
    ignores: ['**/*.test.*'],
    rules: keptFrom(folder),
  })),
  ...FEATURES.map((feature) => {
    const others = FEATURES.filter((other) => other !== feature).join('|');
    return {
      files: [`src/screens/${feature}/**/*.{ts,tsx}`],
      ignores: ['**/*.test.*'],
      rules: keptFrom('screens', {
        regex: `^@/screens/(${others})/`,
        message: 'Use only what that feature offers in its index.ts.',
      }),
    };
  }),
  { files: ['src/**'], rules: { 'import/no-cycle': ['error', { ignoreExternal: true }] } },
  { files: ['src/text/dates/dateFormats.ts'], rules: { 'no-restricted-imports': 'off' } },
]);
