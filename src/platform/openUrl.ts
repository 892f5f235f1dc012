import { Linking } from 'react-native';

/** Opens an address with the application the system chooses; nothing happens when there is none. */
export async function openUrl(url: string) {
  await Linking.openURL(url).catch(() => {});
}
