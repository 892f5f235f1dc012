import { useSelector } from 'react-redux';

import { useChangePaymentMethod } from '@/components/ChangePaymentMethod';
import { getProduct } from '@/data/requests/product';
import { productSelector } from '@/data/selectors/shop';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';

/** Lets the customer choose what pays the subscription that a product can ship with. */
export function useChangeShipmentPayment(code: string) {
  const dispatch = useAppDispatch();
  const { subscriptionId, subscriptionPaymentProfile } = useSelector((state: RootState) =>
    productSelector(state, null, code),
  );
  return useChangePaymentMethod({
    subscriptionId,
    paymentProfileId: subscriptionPaymentProfile?.paymentProfileId,
    // The product tells what pays now, else the old method would go on blocking every change.
    onChanged: () => dispatch(getProduct({ code })),
  }).changePaymentMethod;
}
