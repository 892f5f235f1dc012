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
  // The app's only gesture is the drag.
  {
    package: 'react-native-gesture-handler',
    imports: /^\.\/handlers\/(Tap|LongPress|Pinch|Rotation|Fling|Manual|Hover)GestureHandler$/,
    platform: 'web',
  },
  // The app uses none of the ready-made ways to come and go.
  {
    package: 'react-native-reanimated',
    imports: /\/animation\/(Bounce|Fade|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)\.web/,
    platform: 'web',
  },
  // Drags the whole of React Native in to find a part that phones do without as well.
  { package: '@react-navigation/stack', imports: /\/InteractionManager$/, platform: 'web' },
];

/** The page of all controls is for developers, and only a browser has its address. */
const isUnreachableKit = (name, platform) =>
  name.startsWith('@/screens/kit/') && (platform !== 'web' || process.env.IS_PRODUCTION === 'true');

/** Parts of packages whose place a few lines of our own take in a browser. */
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
  {
    package: 'react-native-web',
    imports: /\/objectSpread2$/,
    by: require.resolve('../src/platform/objectSpread.web.ts'),
  },
];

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
