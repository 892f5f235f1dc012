import { formatDate } from './dates';
import { strings } from './strings';

const texts = strings.PAYMENT_METHODS_SCREEN;

const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 'S'}`;

export const recurringPayments = (count: number) => counted(count, texts.paymentMethod);

/** "XXXX 4242" for a card. */
export const paymentMethodName = (method: { ccType?: string; ccNum?: string; displayName?: string }) =>
  method.ccType ? strings.formatString(texts.cardNumber, method.ccNum ?? '') : (method.displayName ?? '');

/** "CHARGED EVERY 6 WEEKS (NEXT CHARGE: 5 MAR)" */
export function chargeSchedule({ frequency, next }: { frequency: number; next: string }) {
  const { chargedEvery, week, nextCharge } = texts.DETAILS;
  const rhythm = `${chargedEvery} ${counted(frequency, week)}`;
  const day = formatDate(next, 'NEXT_DATE_FORMAT').toUpperCase();
  return day ? `${rhythm} (${nextCharge}: ${day})` : rhythm;
}
