module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (!isWeb) {
    const plugins = api.env('test') ? ['./scripts/importAsRequire'] : [];
    return { presets: ['babel-preset-expo'], plugins };
  }

  // A browser animates in its one thread: it needs no second copy of the animations' code as text.
  const worklets = [
    'react-native-worklets/plugin',
    { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
  ];
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    plugins: [worklets, './scripts/importWhenCalled'],
  };
};
