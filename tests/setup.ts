jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('expo-network', () => ({
  getNetworkStateAsync: () => new Promise(() => {}),
  addNetworkStateListener: () => ({ remove: () => {} }),
}));

// No iPhone is there to say that a window has closed.
jest.mock('@/platform/window', () => jest.requireActual('../src/platform/window/index.tsx'));

jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null }));

jest.mock('expo-video', () => ({ useVideoPlayer: () => ({}), VideoView: () => null }));

// The stand-in calls itself version 1000, which makes the stack navigator reach for what React Native has deprecated.
Object.assign(
  require('react-native').Platform.constants.reactNativeVersion,
  require('react-native/Libraries/Core/ReactNativeVersion').version,
);
