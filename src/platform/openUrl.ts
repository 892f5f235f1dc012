import { Linking } from 'react-native';

/** Opens an address with the application the system chooses. Where there is none, that is only written down. */
export async function openUrl(url: string) {
  await Linking.openURL(url).catch(() => console.warn('No application opens this link'));
}
