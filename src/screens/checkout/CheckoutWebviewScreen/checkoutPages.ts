import { buildSettings } from '@/platform/settings';

const { WEBSITE_URL, WEB_URL_WWW } = buildSettings;

export const checkoutAddress = (type?: string) =>
  `${WEBSITE_URL}/checkout${type ? `?type=${encodeURIComponent(type)}` : ''}`;

/** Only that page itself means that the order is placed: a payment provider's page may name it as its way back. */
export const isConfirmationPage = (url: string) =>
  ['https', 'http'].some((scheme) => url.startsWith(`${scheme}://${WEB_URL_WWW}/confirmation`));
