import { Linking } from 'react-native';

/** Opens the app's page in the system's settings, where a blocked permission can be given after all. */
export function openAppSettings() {
  Linking.openSettings().catch(() => {});
}
