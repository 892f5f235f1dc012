/*
 * Reads and changes the customer's payment methods. A new method takes two requests: one fetches a
 * client token and opens the drop-in, the other sends the billing data and schedules a reload of
 * the list. Moves and removals reload the list at once and fail if it still shows the old state,
 * so a 200 alone does not make them succeed.
 */
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import type { BillingInfo, SubscriptionPayment } from '@/data/api/operations/payment';
import { PaymentService } from '@/data/api/services';
import { renewQueries } from '@/data/queries/queryCache';
import type { PaymentProfileRecord } from '@/data/records/payment';
import type { RequestStore } from '@/data/store/requestAction';
import { Cancelled, dataOf, Refusal, requestAction } from '@/data/store/requestAction';
import { showCardDropIn, USER_CANCELLATION } from '@/platform/cardDropIn';
import { strings } from '@/text/strings';

export const getPaymentProfiles = requestAction(
  'GET_PAYMENT_PROFILES',
  dataOf(PaymentService.getPaymentProfiles),
);
export const getBillingStates = requestAction(
  'GET_BILLING_STATES',
  dataOf(PaymentService.getBillingStates, z.array(z.object({ code: z.string() }))),
);
export const zipCodeValidation = requestAction(
  'ZIPCODE_VALIDATIONS',
  dataOf(PaymentService.zipCodeValidation, z.object({})),
);

/** The answer to a change is empty, so the list is read anew. A change has failed if a method there `isUnchanged`. */
async function confirmByList(
  store: RequestStore,
  isUnchanged: (method: PaymentProfileRecord) => boolean | undefined,
) {
  // The reload has to end before the state is read. If the reload itself fails, nothing speaks
  // against the change and it counts as done.
  const { status } = await store.dispatch(getPaymentProfiles());
  if (status === 'SUCCESS' && store.getState().paymentProfiles.paymentProfiles.some(isUnchanged))
    throw new Refusal(strings.COMMON.somethingWentWrong);
}

export const disablePaymentProfile = requestAction(
  'DISABLE_PAYMENT_PROFILE',
  async (method: { paymentProfileId: number }, store) => {
    await PaymentService.disablePaymentProfile(method);
    // A removed method that is still listed means that nothing was removed.
    await confirmByList(store, ({ paymentProfileId }) => paymentProfileId === method.paymentProfileId);
    return method;
  },
);

const getClientToken = dataOf(
  PaymentService.getBraintreeClientToken,
  z.object({ braintreeClientToken: z.string() }),
);

/** Lets the customer enter a card or account. It becomes a payment method once `addBillingInfo` has sent its address. */
export const addPaymentMethod = requestAction(
  'ADD_PAYMENT_METHOD',
  async ({ isPaypalActive = false, signal }: { isPaypalActive?: boolean; signal?: AbortSignal }) => {
    const { braintreeClientToken } = await getClientToken();
    // The caller may have given up while the token was being fetched; without this check the
    // drop-in would still open.
    if (signal?.aborted) throw new Cancelled();
    const options = { clientToken: braintreeClientToken, payPal: isPaypalActive };
    return showCardDropIn(options, signal).catch((error) => {
      // Closing the drop-in is no failure. Other errors pass through as they are.
      throw error?.code === USER_CANCELLATION ? new Cancelled() : error;
    });
  },
);

/** The back end takes a moment to list a method that it has just stored. */
const UNTIL_LISTED = 700;
const StoredMethod = z.object({ paymentProfileId: z.number() });

export const addBillingInfo = requestAction(
  'ADD_BILLING_INFO',
  async ({ type, ...info }: BillingInfo & { type?: string }, { dispatch }) => {
    const isPayPal = type?.toLowerCase() === 'paypal';
    const { data } = await (isPayPal
      ? PaymentService.addPayPalInfo(info)
      : PaymentService.addBillingInfo(info));
    // Set before the answer is parsed, so the list is reloaded even when that answer turns out to
    // be unusable. A rejected request never gets here.
    setTimeout(() => dispatch(getPaymentProfiles()), UNTIL_LISTED);
    StoredMethod.parse(data);
    return data;
  },
  { leavingWaits: true },
);

export const updatePaymentProfileForSubscriptions = requestAction(
  'UPDATE_PAYMENT_PROFILE_FOR_SUBSCRIPTIONS',
  async (payment: SubscriptionPayment, store) => {
    await PaymentService.updatePaymentProfileForSubscriptions(payment);
    // Comes before the check, so the details are renewed even if the list then refutes the move.
    renewQueries(operations.subscription.getSubscriptionDetails);
    // `includes` compares strictly, so an id given as '12' has to become 12 to match the numeric
    // ids in the list.
    const moved = payment.subIds.map(Number);
    // When subscription 12 moves to method 3, the move has failed if a method other than 3 still
    // lists 12. Methods without `subs` are passed over.
    await confirmByList(
      store,
      ({ paymentProfileId, subs }) =>
        paymentProfileId !== payment.paymentProfileId && subs?.some(({ id }) => moved.includes(id)),
    );
    return payment;
  },
  { leavingWaits: true },
);
