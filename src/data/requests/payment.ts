import type { BillingInfo, SubscriptionPayment } from '@/data/api/operations/payment';
import { PaymentService } from '@/data/api/services';
import { Cancelled, dataOf, plainAction, requestAction } from '@/data/store/requestAction';
import type { DropInResult } from '@/platform/cardDropIn';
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
  dataOf(PaymentService.disablePaymentProfile),
);

export const resetBraintreePaymentMethodInfo = plainAction('RESET_BRAINTREE_PAYMENT_METHOD_INFO');
export const resetLastPaymentProfile = plainAction('RESET_LAST_PAYMENT_PROFILE');

interface NewPaymentMethod {
  isPaypalActive?: boolean;
  onSuccess?: (result: DropInResult) => void;
  onCancel?: () => void;
}

/** Lets the customer enter a card or account. It becomes a payment method once `addBillingInfo` has sent its address. */
export const addPaymentMethod = requestAction(
  'ADD_PAYMENT_METHOD',
  async ({ isPaypalActive = false, onSuccess, onCancel }: NewPaymentMethod, { dispatch }) => {
    const { data } = await PaymentService.getBraintreeClientToken();
    const options = { clientToken: data.braintreeClientToken, payPal: isPaypalActive };
    const result = await showCardDropIn(options).catch((error) => {
      dispatch(resetBraintreePaymentMethodInfo());
      if (error?.code !== USER_CANCELLATION) throw error;
      onCancel?.();
      throw new Cancelled();
    });
    onSuccess?.(result);
    return result;
  },
);

export const addBillingInfo = requestAction(
  'ADD_BILLING_INFO',
  async ({ type, ...info }: BillingInfo & { type?: string }) => {
    const isPayPal = type?.toLowerCase() === 'paypal';
    return (await (isPayPal ? PaymentService.addPayPalInfo(info) : PaymentService.addBillingInfo(info))).data;
  },
);

export const updatePaymentProfileForSubscriptions = requestAction(
  'UPDATE_PAYMENT_PROFILE_FOR_SUBSCRIPTIONS',
  async ({ onSuccess, ...payment }: SubscriptionPayment & { onSuccess?: (answer: unknown) => void }) => {
    const { data } = await PaymentService.updatePaymentProfileForSubscriptions(payment);
    onSuccess?.(data);
    return data;
  },
);
