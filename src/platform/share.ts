import { Share } from 'react-native';

export interface Shared {
  title: string;
  message: string;
  /** A page that the text is about. */
  url?: string;
}

/** Lets the customer send a text through another app. Nothing happens when she thinks better of it. */
export async function share(content: Shared) {
  await Share.share(content, { subject: content.title }).catch(() => {});
}
