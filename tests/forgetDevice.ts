import AsyncStorage from '@react-native-async-storage/async-storage';

import { secureStore } from '@/platform/secureStore';

/** What a new installation finds. */
export const forgetDevice = () =>
  Promise.all([AsyncStorage.clear(), secureStore.removeItem('session-tokens')]);
