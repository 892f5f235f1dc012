import { useSelector } from 'react-redux';

import { getCart } from '@/data/requests/bag';
import { getPvPlusInterstitialData, getSubscriptions } from '@/data/requests/subscription';
import { shopSelector } from '@/data/selectors/shop';
import { pvPlusInterstitialDataSelector, subscriptionsSelector } from '@/data/selectors/subscription';
import { isProductSubscription } from '@/data/selectors/subscriptionPredicates';
import { useOwnRequest } from '@/data/store/useOwnRequest';

import { perkRows } from './perkRows';

const REQUESTS = { subscriptions: getSubscriptions(), offer: getPvPlusInterstitialData(), bag: getCart() };

/** Price and perks of Plus, compared with what this customer has. */
export function usePlusOffer() {
  const subscriptions = useSelector(subscriptionsSelector);
  const offer = useSelector(pvPlusInterstitialDataSelector);
  const { cart, addToCartFrequency } = useSelector(shopSelector);
  const subscriptionsLoad = useOwnRequest(REQUESTS.subscriptions);
  const offerLoad = useOwnRequest(REQUESTS.offer);
  useOwnRequest(REQUESTS.bag);

  const loads = [subscriptionsLoad, offerLoad];
  const situation = {
    hasSubscription: Boolean(subscriptions?.active?.length),
    isOneTimePurchase: addToCartFrequency === 0,
    hasMembershipInBag: !isProductSubscription(cart),
  };
  return {
    rows: perkRows(situation, offer?.loyaltyPrograms),
    price: offer?.pvPlusProduct?.product?.price ?? 0,
    isLoading:
      (!subscriptions && subscriptionsLoad.status === 'LOADING') ||
      (!offer && offerLoad.status === 'LOADING'),
    failure: loads.find(({ status }) => status === 'ERROR'),
    retry: () => loads.forEach((load) => load.retry()),
  };
}
