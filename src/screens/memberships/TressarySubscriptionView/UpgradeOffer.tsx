import { useSelector } from 'react-redux';

import { preferredLocationSelector } from '@/data/selectors/salon';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import { isCanceledPlenivoProPlusSubscription } from '@/data/selectors/subscriptionPredicates';
import { useAnalytics } from '@/integrations/analytics';
import { useDYEvent } from '@/integrations/personalisation';
import { go } from '@/navigation/go';
import { PLENIVO_PRO_PLUS_PURCHASE_SCREEN } from '@/navigation/routes';

import { UpgradeCard } from '../kit/UpgradeCard';
import { useBuyProPlus } from '../useBuyProPlus';

import type { Membership } from './tiers';

const USUAL_UPGRADE_PRICE = 20;

/** For a Pro member who doesn't hold Pro+ as well. */
export function UpgradeOffer({ membership: { upgradeData, locationId } }: { membership: Membership }) {
  const { trackEvent } = useAnalytics();
  const { trackDYEvent } = useDYEvent();
  const preferredSalon = useSelector(preferredLocationSelector);
  const proPlus = useSelector(subscriptionsSelector)?.plenivoProPlusMembership;
  const upgrade = useBuyProPlus(() => {
    trackEvent({ eventName: 'UPGRADE_FROM_DASHBOARD' });
    trackDYEvent({ name: 'membershipUpgrade' });
  });

  if (proPlus && !isCanceledPlenivoProPlusSubscription(proPlus)) return null;
  return (
    <UpgradeCard
      isRaised
      upgradePrice={upgradeData?.delta || USUAL_UPGRADE_PRICE}
      onUpgradeTap={() => upgrade.run(locationId ?? preferredSalon?._id)}
      onLearnMoreTap={() => go(PLENIVO_PRO_PLUS_PURCHASE_SCREEN)}
    />
  );
}
