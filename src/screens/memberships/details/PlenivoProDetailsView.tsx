/*
 * Lays out the dashboard of a Pro membership: banner, perks, an upgrade offer if there is one,
 * billing, and a link to cancel. Cancelling takes two steps, as the link opens
 * `ChangeMembershipModal` and the button in there goes on to the cancel screen. The upgrade card
 * either starts the purchase through `useBuyProPlus` or opens the purchase screen to tell more.
 * Whether the modal is up is the only state kept here; the rest is read from `data`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { TextButton } from '@/components/TextButton';
import { containerStyles } from '@/components/tokens';
import type { PlenivoProDetails } from '@/data/records/subscription';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { CANCEL_TRESSARY_SUBSCRIPTION_SCREEN, PLENIVO_PRO_PLUS_PURCHASE_SCREEN } from '@/navigation/routes';
import { useViewEvent } from '@/navigation/useViewEvent';
import { strings } from '@/text/strings';

import { ChangeMembershipModal } from '../changes/ChangeMembershipModal';
import { SubscriptionDetailsHeaderBanner } from '../kit/SubscriptionDetailsHeaderBanner';
import { Sections } from '../kit/SubscriptionScreenSection';
import { UpgradeCard } from '../kit/UpgradeCard';
import { useBuyProPlus } from '../useBuyProPlus';

import { BillingSection } from './BillingSection';
import { SubscriptionPerksListView } from './SubscriptionPerksListView';

const texts = strings.SUBSCRIPTION;

export function PlenivoProDetailsView({ data }: { data: PlenivoProDetails }) {
  const { id, perks, pvProPlusUpgrade, billingInfo, reactivate, locationId } = data;
  const { trackEvent } = useAnalytics();
  // The tracking is handed to the hook as a callback and isn't repeated in the tap handler below,
  // where it could count an upgrade twice.
  const upgrade = useBuyProPlus(() => trackEvent({ eventName: 'UPGRADE_FROM_DASHBOARD' }));
  const [isCancelling, setIsCancelling] = useState(false);
  useViewEvent('PVPRO_DASHBOARD_VIEW');

  // The event marks the step to the cancel screen, not the tap on the link, which tracks nothing.
  // This needn't close the modal, which calls `onHideInfoModal` itself right afterwards.
  const cancel = () => {
    trackEvent({ eventName: 'PVPRO_CANCEL_MEMBERSHIP_CLICKED' });
    go(CANCEL_TRESSARY_SUBSCRIPTION_SCREEN);
  };

  // The modal gets no `onDowngrade`, so it shows the perks and the cancel button without an offer,
  // a switch button or terms. With no `downgradeData` either, its icon is that of Pro.
  return (
    <>
      <SubscriptionDetailsHeaderBanner source={images.MEMBERSHIP_BANNERS.PLENIVO_PRO} />
      <Sections>
        <SubscriptionPerksListView perks={perks} />
        {pvProPlusUpgrade.isAvailable && (
          <UpgradeCard
            upgradePrice={pvProPlusUpgrade.price}
            onUpgradeTap={() => upgrade.run(locationId)}
            onLearnMoreTap={() => go(PLENIVO_PRO_PLUS_PURCHASE_SCREEN)}
          />
        )}
        <BillingSection
          id={id}
          name={texts.PvProMembership}
          billingInfo={billingInfo}
          reactivate={reactivate}
          events={{ reactivate: 'PVPRO_REACTIVATE_CTA', changeCard: 'PVPRO_UPDATE_PAYMENT_CLICKED' }}
        />
        <View style={containerStyles.centerContainer}>
          <TextButton text={texts.cancelMembership} onTap={() => setIsCancelling(true)} />
        </View>
      </Sections>
      {isCancelling && (
        <ChangeMembershipModal
          actionType="cancel"
          onCancel={cancel}
          onHideInfoModal={() => setIsCancelling(false)}
        />
      )}
    </>
  );
}
