import { Share } from 'react-native';

export interface Shared {
  title: string;
  message: string;
}

/** Lets the customer send a text through another app. Nothing happens when she thinks better of it. */
export async function share({ title, message }: Shared) {
  await Share.share({ title, message }, { subject: title }).catch(() => {});
}
