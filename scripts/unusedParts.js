/** Imports inside packages that would be loaded for nothing, and that tree shaking can't tell to be unused. */
const UNUSED = [
  // Messages in fifty languages, JSON schemas and a compiler. The app only checks records, and shows no message.
  { package: 'zod', imports: /\/(locales\/index|[\w-]*json-schema[\w-]*|compile)\.c?js$/ },
  // Requests go out by XMLHttpRequest.
  { package: 'axios', imports: /^\.\/fetch\.js$/, platform: 'web' },
];

/** The page of all controls is for developers, and only a browser has its address. */
const isUnreachableKit = (name, platform) =>
  name.startsWith('@/screens/kit/') && (platform !== 'web' || process.env.IS_PRODUCTION === 'true');

/** With the stack's own card the whole page scrolls in a browser, header and all, not the screen's content. */
const CARD = { package: '@react-navigation/stack', imports: /^\.\/CardContent\.js$/, platform: 'web' };
const OWN_CARD = require.resolve('../src/platform/CardContent.web.tsx');

/** Metro's `resolveRequest`. */
exports.withoutUnusedParts = (context, name, platform) => {
  const origin = context.originModulePath.replaceAll('\\', '/');
  const isThis = (part) =>
    origin.includes(`/node_modules/${part.package}/`) &&
    part.imports.test(name) &&
    (!part.platform || part.platform === platform);
  if (isThis(CARD)) return { type: 'sourceFile', filePath: OWN_CARD };
  return UNUSED.some(isThis) || isUnreachableKit(name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
};
