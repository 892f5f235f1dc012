import { useSelector } from 'react-redux';

import type { PaymentProfileRecord } from '@/data/records/payment';
import { getProduct } from '@/data/requests/product';
import { updateSubscription } from '@/data/requests/subscription';
import { productSelector } from '@/data/selectors/shop';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { go, goBack } from '@/navigation/go';
import { PAYMENT_METHODS_SCREEN } from '@/navigation/routes';

/** Until the chooser has slid away. */
const CLOSING = 400;

/** Lets the customer choose what pays the subscription that a product can ship with. */
export function useChangePaymentMethod(code: string) {
  const dispatch = useAppDispatch();
  const { subscriptionId, subscriptionPaymentProfile } = useSelector((state: RootState) =>
    productSelector(state, null, code),
  );

  const pay = async ({ paymentProfileId }: PaymentProfileRecord) => {
    if (!subscriptionId) return;
    await dispatch(updateSubscription({ subscriptionId, changes: { payment_id: paymentProfileId } }));
    // It tells what pays now, else the old method would go on blocking every change.
    await dispatch(getProduct({ code }));
  };
  return () =>
    go(PAYMENT_METHODS_SCREEN, {
      selectedPaymentId: subscriptionPaymentProfile?.paymentProfileId,
      onPaymentProfileSelected: (profile) => {
        goBack();
        setTimeout(() => pay(profile), CLOSING);
      },
    });
}
