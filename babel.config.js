// Adds one plugin for web callers and another under test; a web test gets both, in that order.
module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const plugins = isWeb ? ['./scripts/importWhenCalled'] : [];
  if (api.env('test')) plugins.push('./scripts/importAsRequire');
  return { presets: ['babel-preset-expo'], plugins };
};
