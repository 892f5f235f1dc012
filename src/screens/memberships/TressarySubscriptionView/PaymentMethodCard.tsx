import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { PaymentMethodIcon } from '@/components/PaymentMethodIcon';
import { Text } from '@/components/Text';
import { useOutcomeToast, useShowToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { reactivateSubscription } from '@/data/requests/subscription';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { useDYEvent } from '@/integrations/personalisation';
import { toastTypes } from '@/text/constants';
import { nextBillingDateFormatter } from '@/text/dates';
import { strings } from '@/text/strings';

import { SubscriptionScreenSection } from '../kit/SubscriptionScreenSection';
import { withDate } from '../membershipTexts';

import { billingOf } from './billing';
import type { Membership, Tier } from './tiers';

const texts = strings.SUBSCRIPTION;

export interface PaymentMethodCardProps {
  membership: Membership;
  tier: Tier;
  paymentProfile?: PaymentProfileRecord;
  changePaymentMethod: () => void;
}

export function PaymentMethodCard({
  membership,
  tier,
  paymentProfile,
  changePaymentMethod,
}: PaymentMethodCardProps) {
  const { trackEvent } = useAnalytics();
  const { reactivate, isRunning } = useReactivation(membership, tier);
  const { hasEnded, lines, button } = billingOf(
    membership,
    paymentProfile,
    useSelector(subscriptionsSelector),
  );

  const changeCard = () => {
    if (tier.events.changeCard) trackEvent({ eventName: tier.events.changeCard });
    changePaymentMethod();
  };
  const [title, label, onPress] =
    button === 'reactivate'
      ? [texts.reactivateMembership, texts.reactivateSubscriptionAccessibilityLabel, reactivate]
      : [texts.updatePaymentMethod, texts.updatePaymentMethodAccessibilityLabel, changeCard];

  return (
    <SubscriptionScreenSection title={strings.TRESSARY_SUBSCRIPTION.billingInfo}>
      <Card style={styles.card}>
        <Text type="P3_B">{tier.name}</Text>
        {lines.map((line) => (
          <Text key={line} type="P3">
            {line}
          </Text>
        ))}
        {!hasEnded && <PaymentMethod profile={paymentProfile} />}
        {button && (
          <Button
            secondary
            title={title}
            accessibilityLabel={label}
            accessibilityHint={label}
            loading={isRunning}
            disabled={isRunning}
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={onPress}
          />
        )}
      </Card>
    </SubscriptionScreenSection>
  );
}

function PaymentMethod({ profile }: { profile?: PaymentProfileRecord }) {
  if (!profile || !Object.keys(profile).length)
    return <Text type="P3">{texts.noPaymentProfileSelected}</Text>;
  const { ccType, ccNum, displayName, paymentGateway, isDeclined } = profile;
  return (
    <View style={styles.method}>
      <Text type="P3">{texts.paymentMethodLabel}</Text>
      <PaymentMethodIcon type={ccType || paymentGateway} />
      <Text
        type="P3"
        numberOfLines={1}
        color={isDeclined ? Colors.feedbackColor1 : undefined}
        style={styles.name}
      >
        {ccType ? `${ccType} ${ccNum ?? ''}` : displayName}
      </Text>
    </View>
  );
}

function useReactivation(membership: Membership, { events, isShipped, nextBillingDate }: Tier) {
  const { trackEvent } = useAnalytics();
  const { trackDYEvent } = useDYEvent();
  const { showToast } = useShowToast();
  const report = useOutcomeToast();
  const { run, isRunning } = useAction(reactivateSubscription);

  const reactivate = async () => {
    trackEvent({ eventName: events.reactivate });
    const outcome = await run({ subscriptionId: membership.id, includeAddress: Boolean(isShipped) });
    if (!report(outcome)) return;
    if (events.reactivated) trackEvent({ eventName: events.reactivated });
    const nextCharge = nextBillingDateFormatter(nextBillingDate({ ...membership, ...outcome.result }));
    const message = withDate(strings.TRESSARY_SUBSCRIPTION.noticeReactivated, nextCharge);
    showToast({ message, type: toastTypes.SUCCESS, overlayHeaderArea: true });
    trackDYEvent({ name: 'membershipReactivate' });
  };
  return { reactivate, isRunning };
}

const styles = StyleSheet.create({
  card: { padding: spacing.lg },
  method: { flexDirection: 'row', alignItems: 'center', height: 32 },
  name: { flex: 1 },
  button: { marginBottom: -spacing['2xs'] },
  buttonText: { fontSize: 14, lineHeight: 18 },
});
