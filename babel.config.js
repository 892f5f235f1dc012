module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (!isWeb) return { presets: ['babel-preset-expo'] };

  // A browser animates in its one thread: it needs no second copy of the animations' code as text.
  const worklets = [
    'react-native-worklets/plugin',
    { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
  ];
  return { presets: [['babel-preset-expo', { web: { worklets: false } }]], plugins: [worklets] };
};
