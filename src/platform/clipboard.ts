import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text is on the clipboard now: a browser may refuse. */
export const copyToClipboard = (text: string) => setStringAsync(text).catch(() => false);
