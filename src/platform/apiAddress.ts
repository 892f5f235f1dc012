import Constants from 'expo-constants';

import { buildSettings } from './settings';

/** The local back end answers on the computer that serves the bundle. */
export function apiAddress() {
  return buildSettings.API_URL || `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}/api`;
}
