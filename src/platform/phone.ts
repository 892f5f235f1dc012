import { openUrl } from './openUrl';
import { OS } from './os';
import { buildSettings } from './settings';

/** Without its "+" a number with a country code would be dialled as a local one. */
const dialled = (phone: string | number) => String(phone).replace(/[^\d+]/g, '');

export const openPhone = (phone: string | number) => openUrl(`tel:${dialled(phone)}`);

/** Calls customer care, unless told another number. */
export const openDialer = (phone = buildSettings.CONTACT_US_PHONE_NUMBER) =>
  openUrl(`${OS === 'ios' ? 'telprompt' : 'tel'}:${phone}`);

/** Opens the message composer with the text filled in. */
export function openTextMessage(phone: string | number, text: string) {
  const [scheme, separator] = OS === 'ios' ? ['sms://', '&'] : ['sms:', '?'];
  return openUrl(`${scheme}${dialled(phone)}${separator}body=${encodeURIComponent(text)}`);
}
