import { useSelector } from 'react-redux';

import { useChangePaymentMethod } from '@/components/ChangePaymentMethod';
import { useSubscriptionDetails } from '@/data/queries/subscriptions';
import { getProduct } from '@/data/requests/product';
import { productSelector } from '@/data/selectors/shop';
import { subscriptionPaymentProfileSelector } from '@/data/selectors/subscription';
import { isActiveProductSubscription } from '@/data/selectors/subscriptionPredicates';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import type { Id } from '@/navigation/parameters';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';

/**
 * The auto-delivery that a product can ship with: the one from which the customer came, else the one that the back end
 * suggests.
 */
export function useShipment(code: string, cameFrom?: Id) {
  const dispatch = useAppDispatch();
  const suggested = useSelector((state: RootState) => productSelector(state, null, code));
  // A link can name any, also to somebody without an auto-delivery.
  const openedId = suggested.subscriptionId ? cameFrom : undefined;
  const { subscriptionDetails: details } = useSubscriptionDetails({ subscriptionId: openedId });
  const opened = details?.type === 'subscriptionLegacy' ? details.subscription : undefined;
  const openedProfile = useSelector((state: RootState) =>
    opened ? subscriptionPaymentProfileSelector(state, opened) : undefined,
  );
  // She can also come from a membership, which ships nothing else, or from an auto-delivery that has ended.
  const isOpened = openedId && (!details || (opened && isActiveProductSubscription(opened)));

  const subscriptionId = isOpened ? openedId : suggested.subscriptionId;
  const profile = isOpened ? openedProfile : suggested.subscriptionPaymentProfile;
  const { changePaymentMethod } = useChangePaymentMethod({
    subscriptionId,
    paymentProfileId: profile?.paymentProfileId,
    // The product tells what pays now, else the old method would go on blocking every change.
    onChanged: () => dispatch(getProduct({ code })),
  });
  return {
    subscriptionId: subscriptionId ?? undefined,
    isPaidByApple: profile?.paymentGateway === PAYMENT_GATEWAYS.applepay,
    changePaymentMethod,
  };
}
