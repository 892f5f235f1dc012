import * as SecureStore from 'expo-secure-store';

/** Secrets behind the device's own protection, readable without the customer's involvement. */
export const secureStore = {
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
