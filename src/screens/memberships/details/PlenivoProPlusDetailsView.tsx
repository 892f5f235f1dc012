/*
 * Lays out the dashboard of a Pro+ membership and steers its three flows: switching to Pro,
 * pausing and cancelling. A single state, `question`, says which of their dialogs is open, so they
 * exclude each other, and going from cancel to switch is one update. Notices of a pending
 * downgrade or a pause stand above the perks, each with its own way back. The child components
 * send their own requests, except for the pause, which is started from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { Colors, spacing } from '@/components/tokens';
import type { PlenivoProPlusDetails } from '@/data/records/subscription';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { useViewEvent } from '@/navigation/useViewEvent';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { ChangeMembershipModal } from '../changes/ChangeMembershipModal';
import { KeepMyMembershipView } from '../changes/KeepMyMembershipView';
import { PauseMembershipBottomSheet, usePause } from '../changes/PauseMembershipBottomSheet';
import { UnpauseMembershipView } from '../changes/UnpauseMembershipView';
import { SubscriptionDetailsHeaderBanner } from '../kit/SubscriptionDetailsHeaderBanner';
import { Sections } from '../kit/SubscriptionScreenSection';
import { pauseMessage } from '../membershipTexts';

import { BillingSection } from './BillingSection';
import { DowngradeToProSheet } from './DowngradeToProSheet';
import { SubscriptionPerksListView } from './SubscriptionPerksListView';

const texts = strings.SUBSCRIPTION;

/**
 * What isn't possible is treated in two ways: the link to change the membership disappears, while
 * the one to pause stays, disabled, with the next possible date beneath it if that is known.
 */
export function PlenivoProPlusDetailsView({ data }: { data: PlenivoProPlusDetails }) {
  const { id, perks, expiresAt, billingInfo, reactivate, downgrade, pause } = data;
  const { trackEvent } = useAnalytics();
  // Renamed because `pause` is already the data about the pause. `isPausing` disables the pause
  // link during the request, as the sheet that asked for it has closed by then.
  const { pause: startPause, isPausing } = usePause();
  // Undefined while no dialog is open.
  const [question, setQuestion] = useState<'switch' | 'pause' | 'cancel'>();
  useViewEvent('PVPRO_PLUS_DASHBOARD_VIEW');

  const close = () => setQuestion(undefined);
  // Only opens the sheet. The request waits until the member confirms, when `startPause` gets the
  // chosen number of cycles.
  const askToPause = () => {
    trackEvent({ eventName: 'PAUSE_MEMBERSHIP_CTA' });
    setQuestion('pause');
  };
  // The tap is tracked on either path, whether the modal comes first or the cancel screen opens
  // directly.
  const askToCancel = () => {
    trackEvent({ eventName: 'PVPRO_PLUS_CANCEL_MEMBERSHIP_CLICKED' });
    // The modal's only purpose is to offer Pro instead.
    if (downgrade.isAvailable) setQuestion('cancel');
    else go(CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN);
  };
  // Runs from the modal's cancel button, so its event tells who went on despite the offer. It
  // leaves `question` alone, because the modal calls `close` right afterwards.
  const cancel = () => {
    trackEvent({ eventName: 'CANCEL_MEMBERSHIP_CTA' });
    go(CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN);
  };

  // The cancel modal is mounted only while it is asked for, and checks `downgrade.isAvailable`
  // again before it reads the price: if the offer goes away in the meantime, so does the modal.
  // The two sheets stay mounted and are shown by a flag. `DowngradeToProSheet` relies on that,
  // since its Apple Pay modal opens after the sheet has closed. The pause sheet gets the pause
  // data by spread, with `startsAt` passed under the name it reads, `pauseStart`.
  return (
    <>
      <SubscriptionDetailsHeaderBanner source={images.MEMBERSHIP_BANNERS.PLENIVO_PRO_PLUS} />
      <Sections>
        {downgrade.isPending && <KeepMyMembershipView membership="plenivoProPlus" expiresAt={expiresAt} />}
        {(pause.isPending || pause.isPaused) && (
          <UnpauseMembershipView
            message={pauseMessage(pause.dashboardBoxText, pause.startsAt, pause.endsAt)}
          />
        )}
        <SubscriptionPerksListView perks={perks} />
        {billingInfo && (
          <BillingSection
            noUnderline
            id={id}
            name={texts.PvProPlusMembership}
            billingInfo={billingInfo}
            reactivate={reactivate}
            events={{ reactivate: 'PVPRO_PLUS_REACTIVATED', changeCard: 'PVPRO_PLUS_UPDATE_PAYMENT_CLICKED' }}
          />
        )}
        <View style={styles.links}>
          {downgrade.isAvailable && (
            <TextButton text={texts.changeMembership} onTap={() => setQuestion('switch')} />
          )}
          <View style={styles.pause}>
            <TextButton
              text={texts.pauseMembership}
              disabled={!pause.isAvailable || isPausing}
              onTap={askToPause}
            />
            {!pause.isAvailable && pause.nextAvailablePause && (
              <Text type="P2" color={Colors.textColor4} textAlign="center">
                {strings.formatString(
                  texts.nextAvailablePause,
                  formatDate(pause.nextAvailablePause, 'MEMBERSHIP_BILLING_FORMAT'),
                )}
              </Text>
            )}
          </View>
          <TextButton text={texts.cancelMembership} onTap={askToCancel} />
        </View>
      </Sections>

      {question === 'cancel' && downgrade.isAvailable && (
        <ChangeMembershipModal
          actionType="cancel"
          downgradeData={{ price: downgrade.pvProPrice, subType: 'plenivo-pro' }}
          onDowngrade={() => setQuestion('switch')}
          onCancel={cancel}
          onHideInfoModal={close}
        />
      )}
      <DowngradeToProSheet data={data} isVisible={question === 'switch'} onDismiss={close} />
      <PauseMembershipBottomSheet
        isVisible={question === 'pause'}
        pauseData={{ ...pause, pauseStart: pause.startsAt }}
        nextBillingDate={pause.endsAt}
        onDismiss={close}
        onConfirm={startPause}
      />
    </>
  );
}

/**
 * The wide gap in `links` parts the three actions, while the narrow one in `pause` keeps the next
 * possible date close to the link it explains.
 */
const styles = StyleSheet.create({
  links: { alignItems: 'center', gap: spacing['4xl'], paddingTop: spacing['2xs'] },
  pause: { alignItems: 'center', gap: spacing['2xs'] },
});
