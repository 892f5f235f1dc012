import { Linking } from 'react-native';

/** Whether the customer sees, keeps and changes the app's addresses. */
export const HAS_ADDRESS_BAR = false;

/** The link that started the app, if one did. */
export const getLaunchLink = () => Linking.getInitialURL();

/** Hands on each link that arrives while the app runs, until the answer is called. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
