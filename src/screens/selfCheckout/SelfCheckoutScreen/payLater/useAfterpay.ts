import { isAxiosError } from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import { AppointmentService } from '@/data/api/services';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { getPaymentProfiles } from '@/data/requests/payment';
import { useAppDispatch } from '@/data/store/hooks';
import { parseError } from '@/data/store/parseError';
import { logError } from '@/platform/log';
import { listenToPayLater, openPayLaterCheckout } from '@/platform/payLater';
import { strings } from '@/text/strings';

export type PaymentProfile = Pick<PaymentProfileRecord, 'paymentProfileId' | 'gatewayPaymentId'> & {
  paymentGateway: string;
};

const isDeclined = (error: unknown) => isAxiosError(error) && error.response?.data?.err?.code === 'declined';

/** Leads through the vendor's checkout to a payment method that pays later. It pays nothing itself. */
export function useAfterpay() {
  const dispatch = useAppDispatch();
  const report = useOutcomeToast();
  const [loading, setLoading] = useState(false);
  const [createdMethod, setCreatedMethod] = useState<PaymentProfile>();

  const end = (error?: string) => {
    if (error) report({ status: 'ERROR', error });
    setLoading(false);
  };

  async function onCheckoutAfterpay() {
    setLoading(true);
    try {
      const { data } = await AppointmentService.getAfterpayBillingAgreementToken();
      if (!data?.token) throw new Error('The answer holds no token');
      await openPayLaterCheckout(data.token);
    } catch (error) {
      logError('Opening the pay-later checkout failed', error);
      end((isAxiosError(error) && parseError(error)) || strings.CHECKOUT.transactionFailed);
    }
  }

  const create = useEffectEvent(async ({ token }: { token: string }) => {
    setLoading(true);
    try {
      const { data } = await AppointmentService.createAfterpayPaymentMethod({ token });
      // Like any answer that can't be read, this is told as "something went wrong".
      if (!data?.id) throw new TypeError('The answer holds no payment method');
      setCreatedMethod({
        paymentProfileId: data.id,
        gatewayPaymentId: data.gateway_payment_id,
        paymentGateway: data.payment_gateway,
      });
      dispatch(getPaymentProfiles());
      end();
    } catch (error) {
      logError('Creating the pay-later method failed', error);
      end((!isDeclined(error) && parseError(error)) || strings.CHECKOUT.transactionFailed);
    }
  });
  const cancel = useEffectEvent(({ error }: { error?: string }) => end(error));
  useEffect(() => listenToPayLater({ onCheckoutSuccess: create, onCheckoutCancel: cancel }), []);

  return { loading, onCheckoutAfterpay, createdMethod };
}
