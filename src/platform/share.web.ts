import type { Shared } from './share';

/** Browsers without a share sheet write an e-mail instead. */
export async function share({ title, message, url }: Shared) {
  // Other apps put the address behind the text, where it would stand twice.
  const text = message === url ? undefined : message;
  if (navigator.share) await navigator.share({ title, text, url }).catch(() => {});
  else window.location.assign(`mailto:?${mailQuery({ subject: title, body: message })}`);
}

const mailQuery = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
