import Constants from 'expo-constants';
import { NativeModules } from 'react-native';

/** The local back end answers on the computer that serves the bundle. A build of one's own knows it by the bundle's address alone. */
export function localBackendAddress() {
  const bundleHost = /^https?:\/\/([^/]+)/.exec(
    NativeModules.SourceCode?.getConstants().scriptURL ?? '',
  )?.[1];
  return `http://${Constants.expoConfig?.hostUri ?? bundleHost ?? 'localhost:8081'}`;
}
