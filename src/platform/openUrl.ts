import { Linking } from 'react-native';

/** Opens an address with the application the system chooses; nothing happens when there is none. */
export function openUrl(url: string) {
  Linking.openURL(url).catch(() => {});
}
