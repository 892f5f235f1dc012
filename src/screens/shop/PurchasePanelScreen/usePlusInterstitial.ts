import { useSelector } from 'react-redux';

import { setShowPvPlusInterstitial } from '@/data/requests/shop';
import { userDataSelector } from '@/data/selectors/session';
import { shopSelector } from '@/data/selectors/shop';
import { cartContainsPvPlusMembership } from '@/data/selectors/subscriptionPredicates';
import type { useMembership } from '@/data/session/useMembership';
import { useAppDispatch } from '@/data/store/hooks';
import { productTypes } from '@/text/constants';
import { getCustomerType } from '@/text/productTexts';

const OFFERED_WITH: readonly (string | undefined)[] = [productTypes.COLOR_KIT, productTypes.BREVANE];

/** Gives the step before an add that decides whether the Plus membership is offered after it. */
export function usePlusInterstitial(
  productType: string | undefined,
  membership: ReturnType<typeof useMembership>,
) {
  const dispatch = useAppDispatch();
  const { visitorType } = useSelector(userDataSelector);
  const { showPvPlusInterstitial, cart } = useSelector(shopSelector);
  const { isPvmAvailable, isColorPlusAvailable, isTRSMembershipActive } = membership;

  return () => {
    const isOffered =
      getCustomerType(visitorType).isRC &&
      !(isPvmAvailable || isColorPlusAvailable || isTRSMembershipActive) &&
      OFFERED_WITH.includes(productType) &&
      !cartContainsPvPlusMembership(cart?.items);
    // Not if it was shown for this purchase already: the customer came back from it.
    const isShown = isOffered && !showPvPlusInterstitial;
    dispatch(setShowPvPlusInterstitial(isShown));
    return isShown;
  };
}
