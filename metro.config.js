const { getDefaultConfig } = require('expo/metro-config');

// The local back end is TypeScript too.
require('tsx/cjs');
const { extra } = require('./app.config');
const { localBackend } = require('./backend/server/middleware');
const { copyTryOnModel } = require('./scripts/tryOnModel');
const { withoutUnusedParts } = require('./scripts/unusedParts');

copyTryOnModel(__dirname);

const config = getDefaultConfig(__dirname);

// A browser's build settings are written into a module as it is translated, which the cache knows nothing of.
if (Object.keys(extra.settings).length) config.cacheVersion = JSON.stringify(extra.settings);

config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts.push('svg');
config.transformer.babelTransformerPath = require.resolve('./scripts/svgAsText');

config.resolver.resolveRequest = withoutUnusedParts;
// A module runs when something of it is first used, so that the start runs only what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const { enhanceMiddleware } = config.server;
config.server.enhanceMiddleware = (metro, server) =>
  localBackend(enhanceMiddleware ? enhanceMiddleware(metro, server) : metro);

module.exports = config;
