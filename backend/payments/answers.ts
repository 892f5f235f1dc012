/*
 * Answers the app's payment calls by reading and changing the account in memory. Both ways of
 * adding a method go through addMethod, which checks the input, stores the method and returns it
 * as profileRecord shows it. Calls that name a stored method or a subscription look it up within
 * the account first, and change something only after their checks have passed.
 */
import { cityOf, REGIONS } from '../addresses/places';
import type { AnswersOf, Call } from '../server/answer';
import { ApiError } from '../server/answer';
import { ownPaymentMethod, ownSubscription } from '../server/own';

import type { PaymentMethod } from './demo';
import { waysToPay } from './demo';
import { profileRecord } from './records';

/** What the app's own card sheet puts into its nonce: brand, last digits, month and year. */
const CARD = /^card_([\w ]+)_(\d{4})_(\d\d)(\d\d)$/;

/**
 * The caller's part may replace the gateway, but the id, default flag and address are written
 * after it and win. Input is checked before anything changes, so a refused call leaves the list
 * and the current default as they were.
 */
function addMethod({ account, world, sent }: Call, method: Partial<PaymentMethod>) {
  const { address, nonce, is_default: isDefault } = sent;
  if (typeof nonce !== 'string' || !nonce || !address?.street_1 || !address?.post_code) {
    throw new ApiError(400, 'INVALID_BILLING_INFO', 'Please check your billing information.');
  }
  const { paymentMethods, profile } = account;
  // One above the highest id in use, not a count, so removing a method from the middle causes no
  // duplicate. Profile 1170 with methods 11700 to 11705 gets 11706; with no methods it gets 11700,
  // the same start as in createPaymentMethods.
  const id = Math.max(profile.id * 10 - 1, ...paymentMethods.map((one) => one.paymentProfileId)) + 1;
  // Clears the old default before the new one is added, so that two never stand side by side.
  if (isDefault) for (const other of paymentMethods) other.is_default = false;
  const added: PaymentMethod = {
    paymentGateway: 'braintree',
    ...method,
    paymentProfileId: id,
    is_default: Boolean(isDefault),
    address: { street_2: '', ...address },
  };
  paymentMethods.push(added);
  return profileRecord(account, added, world.now());
}

export const paymentAnswers: AnswersOf<'payment'> = {
  '/getPaymentProfiles': ({ account, world }) =>
    waysToPay(account)
      .map((method) => profileRecord(account, method, world.now()))
      // Pay-later is listed once it pays something.
      .filter(({ paymentProfileId, subs }) => paymentProfileId > 0 || subs?.length),
  '/getBraintreeClientToken': () => ({ braintreeClientToken: 'local-client-token' }),
  '/getRegionsByCountry': ({ sent: { country } }) =>
    country === 'US' ? REGIONS.map((code) => ({ code })) : [],
  '/addBillingInfo': (call) => {
    // 'card_Discover_1117_0930' gives month 09 and year 30. Date.UTC counts months from zero, so
    // month 9 is October and expires becomes 1 October 2030, the first day after the card's last
    // month. A nonce of another form gets the default Visa, good through December 2040.
    const [, ccType = 'Visa', ccNum = '1111', month = '12', year = '40'] = CARD.exec(call.sent.nonce) ?? [];
    return addMethod(call, {
      ccType,
      ccNum,
      displayName: `${ccType} ${ccNum}`,
      expires: new Date(Date.UTC(2000 + Number(year), Number(month), 1)),
    });
  },
  '/addPaypalInfo': (call) =>
    addMethod(call, { paymentGateway: 'paypal', displayName: call.account.profile.email }),
  '/zipCodeValidation': ({ sent: { zip } }) => {
    const place = cityOf(String(zip));
    if (!place) throw new ApiError(400, 'INVALID_ZIP', 'Invalid zip code.');
    return place;
  },
  '/updatePaymentProfileForSubscriptions': ({ account, sent: { paymentProfileId, subIds } }) => {
    const method = ownPaymentMethod(account, paymentProfileId);
    // Accepts a single id or a list. All subscriptions are looked up before the first is changed,
    // so a lookup that throws leaves none of them moved.
    const subscriptions = [subIds].flat().map((id) => ownSubscription(account, id));
    for (const subscription of subscriptions) subscription.paymentProfileId = method.paymentProfileId;
  },
  '/disablePaymentProfile': ({ account, sent: { paymentProfileId } }) => {
    const method = ownPaymentMethod(account, paymentProfileId);
    // A canceled subscription does not hold on to its method; one with any other status does.
    const isInUse = account.subscriptions.some(
      (one) => one.status !== 'canceled' && one.paymentProfileId === method.paymentProfileId,
    );
    if (isInUse) throw new ApiError(409, 'PAYMENT_IN_USE', 'This payment method pays a subscription.');
    // Compares the objects themselves, so it relies on ownPaymentMethod returning the very object
    // in the list.
    account.paymentMethods = account.paymentMethods.filter((one) => one !== method);
  },
};
