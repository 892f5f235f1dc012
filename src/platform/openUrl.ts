import { Linking } from 'react-native';

/** Opens an address with the application the system chooses. Tells whether there was one. */
export async function openUrl(url: string) {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    console.warn('No application opens this link');
    return false;
  }
}
