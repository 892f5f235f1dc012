/*
 * Turns a stored payment method into the record that the app reads. The expiry is counted from the
 * given day, and the subscriptions it pays are gathered from the account with product names from
 * the catalogue. Nothing is stored, so each call reflects the account as it is then.
 */
import type { PaymentProfileRecord } from '@/data/records/payment';

import type { Account } from '../customers/accounts';
import { product } from '../products/catalogue';

import type { PaymentMethod } from './demo';

/**
 * Months on one running count, so that differences work across years: December 2030 is 24371 and
 * January 2031 is 24372.
 */
const monthNumber = (date: Date) => date.getUTCFullYear() * 12 + date.getUTCMonth();

/** A payment method with what it pays and how long it is still good. */
export function profileRecord(account: Account, method: PaymentMethod, now: Date): PaymentProfileRecord {
  const { expires, ...profile } = method;
  // One millisecond before 1 October 2030 is still September, which is shown as 09/30. A method
  // without an expiry gets null for the months left.
  const lastMonth = expires && new Date(expires.getTime() - 1);
  return {
    ...profile,
    expiresIn: lastMonth ? monthNumber(lastMonth) - monthNumber(now) : null,
    displayGoodThru:
      lastMonth &&
      `${String(lastMonth.getUTCMonth() + 1).padStart(2, '0')}/${String(lastMonth.getUTCFullYear()).slice(2)}`,
    address: method.address ?? account.addresses[0],
    subs: account.subscriptions
      .filter(
        ({ status, paymentProfileId }) =>
          status !== 'canceled' && paymentProfileId === method.paymentProfileId,
      )
      .map(({ id, frequency, next, lines }) => ({
        id,
        frequency,
        next,
        items: lines.map(({ code, isAttachment }) => {
          // Throws for a code that the catalogue lacks, so one bad subscription line fails the
          // whole record.
          const { id: productId, name, product_type_display_name } = product(code);
          return {
            id: productId,
            product_name: name,
            product_type_name: product_type_display_name,
            isAttachment,
          };
        }),
      })),
  };
}
