/*
 * Shows a membership's name, next billing date and card, with links to reactivate it and to change
 * the payment method where the data allows them. The Pro and Pro+ detail views share it, each
 * passing its own name and events. Each link tracks its event first and then starts its work
 * through a hook of its own. The section keeps no copy of the billing data, so it shows what the
 * parent passes.
 */
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { useChangePaymentMethod } from '@/components/ChangePaymentMethod';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { useOutcomeToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import type { PlenivoProDetails } from '@/data/records/subscription';
import { reactivateSubscription } from '@/data/requests/subscription';
import { useAction } from '@/data/store/useAction';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { SubscriptionScreenSection } from '../kit/SubscriptionScreenSection';

const texts = strings.SUBSCRIPTION_SCREEN;

interface BillingSectionProps extends Pick<PlenivoProDetails, 'id' | 'billingInfo' | 'reactivate'> {
  name: string;
  /**
   * The links are the same for each membership but are tracked under different names, so the
   * parent supplies them.
   */
  events: { reactivate: AnalyticsEvent; changeCard: AnalyticsEvent };
  noUnderline?: boolean;
}

export function BillingSection({
  id,
  billingInfo,
  reactivate,
  name,
  events,
  noUnderline,
}: BillingSectionProps) {
  // `billingInfo` must be present, since destructuring null or undefined would throw. The Pro+
  // view therefore checks it before it renders this section.
  const { nextBillingDate, cardBrand, cardLastDigits, paymentProfileId } = billingInfo;
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  // Kept apart from the card's state below, so that a running reactivation disables only its own
  // link.
  const reactivation = useAction(reactivateSubscription);
  // Called even when the link isn't available, because a hook can't depend on a condition.
  const card = useChangePaymentMethod({ subscriptionId: id, paymentProfileId });

  return (
    <SubscriptionScreenSection title={strings.TRESSARY_SUBSCRIPTION.billingInfo}>
      <BoxView backgroundColor={Colors.uiColor1}>
        <Text type="P3_B">{name}</Text>
        <Text type="P3">
          {strings.formatString(
            texts.nextBillingDate,
            formatDate(nextBillingDate, 'MEMBERSHIP_BILLING_FORMAT'),
          )}
        </Text>
        <Text type="P3">{strings.formatString(texts.billingPaymentMethod, cardBrand, cardLastDigits)}</Text>
        {reactivate.isAvailable && (
          <View style={styles.link}>
            <TextButton
              text={strings.SUBSCRIPTION.reactivateMembership}
              noUnderline={noUnderline}
              disabled={reactivation.isRunning}
              onTap={async () => {
                trackEvent({ eventName: events.reactivate });
                // The result of `report` isn't used: unlike in the sheets, there is nothing here
                // to close after a success.
                report(await reactivation.run({ subscriptionId: id, includeAddress: false }));
              }}
            />
          </View>
        )}
        {billingInfo.isChangePaymentProfileAvailable && (
          <View style={styles.link}>
            <TextButton
              text={strings.SUBSCRIPTION.updatePaymentMethod}
              noUnderline={noUnderline}
              disabled={card.isChangingPaymentMethod}
              onTap={() => {
                // The change isn't awaited; `isChangingPaymentMethod` is what disables the link
                // until the hook is done.
                trackEvent({ eventName: events.changeCard });
                card.changePaymentMethod();
              }}
            />
          </View>
        )}
      </BoxView>
    </SubscriptionScreenSection>
  );
}

/**
 * `alignSelf` keeps the link at the start edge, whatever alignment the box gives its children.
 */
const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', marginTop: spacing.xl } });
