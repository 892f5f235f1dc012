import { useState } from 'react';
import { useSelector } from 'react-redux';

import { CreditsInfoModal } from '@/components/CreditsInfoModal';
import { LoyaltyInfo } from '@/components/LoyaltyInfo';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import {
  getAllMembershipLoyaltyInfo,
  getMembershipLoyaltyInfo,
  isCanceledSubscription,
  isPlenivoProPlusSubscription,
} from '@/data/selectors/subscriptionPredicates';
import { strings } from '@/text/strings';

import { KeepMyMembershipView } from '../changes/KeepMyMembershipView';
import { UnpauseMembershipView } from '../changes/UnpauseMembershipView';
import { FreePerkModal } from '../kit/FreePerkModal';
import { SubscriptionDetailsHeaderBanner } from '../kit/SubscriptionDetailsHeaderBanner';
import { Sections, SubscriptionScreenSection } from '../kit/SubscriptionScreenSection';
import { pauseMessage } from '../membershipTexts';

import { AddressModule } from './AddressModule';
import { ChangeColorModule } from './ChangeColorModule';
import { MembershipActions } from './MembershipActions';
import { MembershipUpgradeModal } from './MembershipUpgradeModal';
import { PaymentMethodCard } from './PaymentMethodCard';
import { TotalSavingsInfoModal } from './TotalSavingsInfoModal';
import { TressaryPerk } from './TressaryPerk';
import { UpgradeOffer } from './UpgradeOffer';
import type { Membership } from './tiers';
import { tierOf } from './tiers';

interface TressarySubscriptionViewProps {
  subscription: Membership;
  paymentProfile?: PaymentProfileRecord;
  /** The member has just moved up to Pro+. Only its first value counts. */
  upgraded?: boolean;
  changePaymentMethod: () => void;
  cancelSubscription: () => void;
}

/** The dashboard of a membership whose record has the older form: any of the four tiers. */
export function TressarySubscriptionView({
  subscription: membership,
  paymentProfile,
  upgraded = false,
  changePaymentMethod,
  cancelSubscription,
}: TressarySubscriptionViewProps) {
  const tier = tierOf(membership);
  const { membershipDetails, downgradeData, pauseData } = membership;
  const programme = useSelector(subscriptionsSelector)?.membershipDetails?.loyaltyDetails;
  const [modal, setModal] = useState<'welcome' | 'rewards' | 'savings' | 'freePerk' | undefined>(
    upgraded && isPlenivoProPlusSubscription(membership) ? 'welcome' : undefined,
  );
  const close = () => setModal(undefined);

  const { spendTarget, creditReward } = getAllMembershipLoyaltyInfo(programme);
  const { balanceCredit, allTimeCredit } = getAllMembershipLoyaltyInfo(membership.loyalty);
  const { totalSavings } = getMembershipLoyaltyInfo(membershipDetails);
  const perks = tier.perks(membership);
  const paying = { membership, tier, paymentProfile, changePaymentMethod };

  return (
    <>
      <SubscriptionDetailsHeaderBanner source={tier.banner} />
      {tier.isShipped && <ChangeColorModule membership={membership} />}
      <Sections>
        {tier.savings && (
          <LoyaltyInfo
            renderTotalSavings
            balanceCredit={balanceCredit}
            allTimeCredit={allTimeCredit}
            totalSavings={totalSavings}
            setShowCreditsInfo={() => setModal('rewards')}
            setShowTotalSavingsInfo={() => setModal('savings')}
          />
        )}
        {membership.isPendingDowngrade && tier.upperTier && (
          <KeepMyMembershipView
            membership={tier.upperTier}
            expiresAt={membershipDetails?.endDate}
            message={downgradeData?.validUntil}
          />
        )}
        {membership.isPendingPause && (
          <UnpauseMembershipView
            message={pauseMessage(
              pauseData?.dashboardBoxText,
              pauseData?.pauseStart,
              tier.nextBillingDate(membership),
            )}
          />
        )}
        {perks && (
          <SubscriptionScreenSection title={strings.TRESSARY_SUBSCRIPTION.yourPerksTitle}>
            {perks.map((perk, place) => (
              <TressaryPerk
                key={perk.title}
                perk={perk}
                spendTarget={spendTarget}
                isFirstItem={place === 0}
                showBalanceModal={() => setModal('rewards')}
                showFreePerkModal={() => setModal('freePerk')}
              />
            ))}
          </SubscriptionScreenSection>
        )}
        {tier.canUpgrade && <UpgradeOffer membership={membership} />}
        {tier.isShipped && <AddressModule membership={membership} />}
        <PaymentMethodCard {...paying} />
        {tier.upperTier && !isCanceledSubscription(membership) && (
          <MembershipActions {...paying} upperTier={tier.upperTier} cancelSubscription={cancelSubscription} />
        )}
      </Sections>

      {modal === 'welcome' && <MembershipUpgradeModal closeModal={close} />}
      {modal === 'freePerk' && <FreePerkModal hideInfoModal={close} />}
      {modal === 'rewards' && (
        <CreditsInfoModal creditReward={creditReward} spendTarget={spendTarget} hideInfoModal={close} />
      )}
      {modal === 'savings' && (
        <TotalSavingsInfoModal
          totalSavings={totalSavings}
          savings={tier.savings?.(membership) ?? []}
          hideInfoModal={close}
        />
      )}
    </>
  );
}
