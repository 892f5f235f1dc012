import type { Shared } from './share';

/** Browsers without a share sheet write an e-mail instead. */
export async function share({ title, message, url }: Shared) {
  if (navigator.share) await navigator.share({ title, text: message, url }).catch(() => {});
  else window.location.assign(`mailto:?${mailQuery({ subject: title, body: message })}`);
}

const mailQuery = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
