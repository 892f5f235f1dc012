import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that stay on the device between runs, readable to whoever can read the app's files. */
export const deviceStorage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
