import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApplePayDisabledModal } from '@/components/ApplePayDisabledModal';
import { Button } from '@/components/Button';
import { useOutcomeToast } from '@/components/Toast';
import { Colors } from '@/components/tokens';
import { useAnalytics } from '@/integrations/analytics';
import { useDYEvent } from '@/integrations/personalisation';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { ChangeMembershipModal } from '../changes/ChangeMembershipModal';
import { PauseMembershipBottomSheet, usePause } from '../changes/PauseMembershipBottomSheet';
import type { UpperTier } from '../changes/upperTiers';
import { UPPER_TIERS } from '../changes/upperTiers';

import type { PaymentMethodCardProps } from './PaymentMethodCard';

interface MembershipActionsProps extends PaymentMethodCardProps {
  upperTier: UpperTier;
  cancelSubscription: () => void;
}

const texts = strings.SUBSCRIPTION;
/** An iPhone shows no modal while another is still closing. */
const MODAL_CLOSING = 500;

/** Changing, pausing and cancelling, for the tiers that have a lower one to offer. */
export function MembershipActions({
  membership,
  tier,
  upperTier,
  paymentProfile,
  changePaymentMethod,
  cancelSubscription,
}: MembershipActionsProps) {
  const { useSwitch, events } = UPPER_TIERS[upperTier];
  const { run, isRunning } = useSwitch();
  const { pause, isPausing } = usePause();
  const { trackEvent } = useAnalytics();
  const { trackDYEvent } = useDYEvent();
  const report = useOutcomeToast();
  const [question, setQuestion] = useState<'downgrade' | 'cancel' | 'pause' | 'applePay'>();
  // Each opening of the pause sheet starts with the shortest pause.
  const [pauseOpenings, setPauseOpenings] = useState(0);

  const close = () => setQuestion(undefined);
  const askToSwitch = () => {
    trackEvent({ eventName: events.askToSwitch });
    setQuestion('downgrade');
  };
  const askToPause = () => {
    trackEvent({ eventName: 'PAUSE_MEMBERSHIP_CTA' });
    setPauseOpenings(pauseOpenings + 1);
    setQuestion('pause');
  };
  const switchTier = async () => {
    if (paymentProfile?.paymentGateway === PAYMENT_GATEWAYS.applepay) {
      close();
      return void setTimeout(() => setQuestion('applePay'), MODAL_CLOSING);
    }
    trackEvent({ eventName: events.switch });
    if (!report(await run())) return;
    close();
    trackDYEvent({ name: 'membershipDowngrade' });
  };

  return (
    <View>
      <Action title={texts.changeMembership} onPress={askToSwitch} />
      {tier.canPause && <Action title={texts.pauseMembership} loading={isPausing} onPress={askToPause} />}
      <Button
        large
        secondary
        noBorders
        title={texts.cancelMembership}
        accessibilityLabel={texts.cancelSubscriptionAccessibilityLabel}
        accessibilityHint={texts.cancelSubscriptionAccessibilityHint}
        textStyle={styles.quiet}
        onPress={() => setQuestion('cancel')}
      />

      {(question === 'downgrade' || question === 'cancel') && (
        <ChangeMembershipModal
          actionType={question}
          downgradeData={membership.downgradeData}
          isDowngradeLoading={isRunning}
          onDowngrade={switchTier}
          onCancel={cancelSubscription}
          onHideInfoModal={close}
        />
      )}
      <PauseMembershipBottomSheet
        key={pauseOpenings}
        isVisible={question === 'pause'}
        pauseData={membership.pauseData}
        nextBillingDate={tier.nextBillingDate(membership)}
        onDismiss={close}
        onConfirm={pause}
      />
      <ApplePayDisabledModal
        showModal={question === 'applePay'}
        onButtonPress={changePaymentMethod}
        onCloseModal={close}
      />
    </View>
  );
}

interface ActionProps {
  title: string;
  loading?: boolean;
  onPress: () => void;
}

const Action = ({ title, ...button }: ActionProps) => (
  <Button
    large
    secondary
    noBorders
    title={title}
    accessibilityLabel={title}
    accessibilityHint={title}
    {...button}
  />
);

const styles = StyleSheet.create({ quiet: { color: Colors.textColor4, textDecorationLine: 'underline' } });
