import * as SecureStore from 'expo-secure-store';

/** An iPhone may start the app ahead of time, while it is locked. */
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** Secrets behind the device's own protection, readable without the customer's involvement. */
export const secureStore = {
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value, OPTIONS),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
