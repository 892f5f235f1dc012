import { NativeModules } from 'react-native';

/** One of the app's own native modules, where the build has it. */
export function nativeModule<Module>(name: string): Module | undefined {
  return NativeModules[name] ?? undefined;
}
