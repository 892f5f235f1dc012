import { operations } from '@/data/api/operations';
import type { BillingInfo, SubscriptionPayment } from '@/data/api/operations/payment';
import { PaymentService } from '@/data/api/services';
import { renewQueries } from '@/data/queries/queryCache';
import { Cancelled, dataOf, requestAction } from '@/data/store/requestAction';
import { showCardDropIn, USER_CANCELLATION } from '@/platform/cardDropIn';

export const getPaymentProfiles = requestAction(
  'GET_PAYMENT_PROFILES',
  dataOf(PaymentService.getPaymentProfiles),
);
export const getBillingStates = requestAction('GET_BILLING_STATES', dataOf(PaymentService.getBillingStates));
export const zipCodeValidation = requestAction(
  'ZIPCODE_VALIDATIONS',
  dataOf(PaymentService.zipCodeValidation),
);
export const disablePaymentProfile = requestAction(
  'DISABLE_PAYMENT_PROFILE',
  async (method: { paymentProfileId: number }) => {
    await PaymentService.disablePaymentProfile(method);
    return method;
  },
);

/** Lets the customer enter a card or account. It becomes a payment method once `addBillingInfo` has sent its address. */
export const addPaymentMethod = requestAction(
  'ADD_PAYMENT_METHOD',
  async ({ isPaypalActive = false, signal }: { isPaypalActive?: boolean; signal?: AbortSignal }) => {
    const { data } = await PaymentService.getBraintreeClientToken();
    if (signal?.aborted) throw new Cancelled();
    const options = { clientToken: data.braintreeClientToken, payPal: isPaypalActive };
    return showCardDropIn(options, signal).catch((error) => {
      throw error?.code === USER_CANCELLATION ? new Cancelled() : error;
    });
  },
);

/** The back end takes a moment to list a method that it has just stored. */
const UNTIL_LISTED = 700;

export const addBillingInfo = requestAction(
  'ADD_BILLING_INFO',
  async ({ type, ...info }: BillingInfo & { type?: string }, { dispatch }) => {
    const isPayPal = type?.toLowerCase() === 'paypal';
    const { data } = await (isPayPal
      ? PaymentService.addPayPalInfo(info)
      : PaymentService.addBillingInfo(info));
    setTimeout(() => dispatch(getPaymentProfiles()), UNTIL_LISTED);
    return data;
  },
);

export const updatePaymentProfileForSubscriptions = requestAction(
  'UPDATE_PAYMENT_PROFILE_FOR_SUBSCRIPTIONS',
  async (payment: SubscriptionPayment, { dispatch }) => {
    await PaymentService.updatePaymentProfileForSubscriptions(payment);
    renewQueries(operations.subscription.getSubscriptionDetails);
    await dispatch(getPaymentProfiles());
    return payment;
  },
);
