/** Imports inside packages that would be loaded for nothing, and that tree shaking can't tell to be unused. */
const UNUSED = [
  // Messages in fifty languages, JSON schemas and a compiler. The app only checks records, and shows no message.
  { package: 'zod', imports: /\/(locales\/index|[\w-]*json-schema[\w-]*|compile)\.c?js$/ },
  // Lets gestures run beside the app's own thread. A browser has no other, and would run all of Reanimated for it.
  { package: 'react-native-gesture-handler', imports: /^react-native-reanimated$/, platform: 'web' },
];

/** Parts of packages whose place a few lines of our own take in a browser; each says there what it is for. */
const REPLACED = [
  {
    package: '@react-navigation/stack',
    imports: /^\.\/CardContent\.js$/,
    by: require.resolve('../src/platform/CardContent.web.tsx'),
  },
  {
    package: '@react-navigation/elements',
    imports: /\/useFrameSize\.js$/,
    by: require.resolve('../src/platform/frameSize.web.ts'),
  },
];

/** The page of all controls is for developers, and only a browser has its address. */
const isUnreachableKit = (name, platform) =>
  name.startsWith('@/screens/kit/') && (platform !== 'web' || process.env.IS_PRODUCTION === 'true');

/** Metro's `resolveRequest`. */
exports.withoutUnusedParts = (context, name, platform) => {
  const origin = context.originModulePath.replaceAll('\\', '/');
  const isThis = (part) => origin.includes(`/node_modules/${part.package}/`) && part.imports.test(name);
  const replaced = platform === 'web' && REPLACED.find(isThis);
  if (replaced) return { type: 'sourceFile', filePath: replaced.by };
  const isUnused = UNUSED.some((part) => isThis(part) && (!part.platform || part.platform === platform));
  return isUnused || isUnreachableKit(name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
};
