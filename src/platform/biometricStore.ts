import * as SecureStore from 'expo-secure-store';

/** Set apart from the secrets that need no check: the system keeps another kind of key for these. */
const GUARDED = {
  keychainService: 'biometry',
  requireAuthentication: true,
  authenticationPrompt: 'Sign in to Velmora',
};

/** Secrets that the device gives out only after it has recognised its owner. */
export const biometricStore = {
  getItem: (name: string) => SecureStore.getItemAsync(keyOf(name), GUARDED),
  setItem: (name: string, value: string) => SecureStore.setItemAsync(keyOf(name), value, GUARDED),
  removeItem: (name: string) => SecureStore.deleteItemAsync(keyOf(name), GUARDED),
};

/** Keys are letters, digits, dots and underscores. */
const keyOf = (name: string) =>
  name.replace(/[^a-z\d]/giu, (sign) => `_${sign.codePointAt(0)!.toString(16)}.`);
