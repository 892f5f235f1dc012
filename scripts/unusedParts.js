/** Imports inside packages that would be loaded for nothing, and that tree shaking can't tell to be unused. */
const UNUSED = [
  // Messages in fifty languages, JSON schemas and a compiler. The app only checks records, and shows no message.
  { package: 'zod', imports: /\/(locales\/index|[\w-]*json-schema[\w-]*|compile)\.c?js$/ },
  // Requests go out by XMLHttpRequest.
  { package: 'axios', imports: /^\.\/fetch\.js$/, platform: 'web' },
  // Lets gestures run beside the app's own thread. A browser has no other.
  { package: 'react-native-gesture-handler', imports: /^react-native-reanimated$/, platform: 'web' },
  // How gestures used to work in browsers.
  { package: 'react-native-gesture-handler', imports: /\/web_hammer\//, platform: 'web' },
  // Drags the whole of React Native in to find a part that phones do without as well.
  { package: '@react-navigation/stack', imports: /\/InteractionManager$/, platform: 'web' },
];

/** The page of all controls is for developers, and only a browser has its address. */
const isUnreachableKit = (name, platform) =>
  name.startsWith('@/screens/kit/') && (platform !== 'web' || process.env.IS_PRODUCTION === 'true');

/** The stack's card is made for pages that scroll as a whole. */
const isPageCard = (origin, name, platform) =>
  platform === 'web' && origin.includes('/@react-navigation/stack/') && name === './CardContent.js';

/** Metro's `resolveRequest`. */
exports.withoutUnusedParts = (context, name, platform) => {
  const origin = context.originModulePath.replaceAll('\\', '/');
  if (isPageCard(origin, name, platform))
    return { type: 'sourceFile', filePath: require.resolve('../src/platform/CardContent.web.tsx') };
  const isUnused = UNUSED.some(
    (part) =>
      origin.includes(`/node_modules/${part.package}/`) &&
      part.imports.test(name) &&
      (!part.platform || part.platform === platform),
  );
  return isUnused || isUnreachableKit(name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
};
