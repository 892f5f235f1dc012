const { getDefaultConfig } = require('expo/metro-config');

// The local back end is TypeScript too.
require('tsx/cjs');
const { localBackend } = require('./backend/middleware');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts.push('svg');
config.transformer.babelTransformerPath = require.resolve('./scripts/svgAsText');

// Zod's messages in fifty languages, of which the app shows none.
const isZodLocales = ({ originModulePath }, name) =>
  /[\\/]zod[\\/]/.test(originModulePath) && /[\\/]locales[\\/]index\.c?js$/.test(name);
config.resolver.resolveRequest = (context, name, platform) =>
  isZodLocales(context, name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

const { enhanceMiddleware } = config.server;
config.server.enhanceMiddleware = (metro, server) =>
  localBackend(enhanceMiddleware ? enhanceMiddleware(metro, server) : metro);

module.exports = config;
