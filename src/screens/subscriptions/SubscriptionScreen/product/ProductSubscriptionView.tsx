import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApplePayDisabledModal } from '@/components/ApplePayDisabledModal';
import { useOutcomeToast } from '@/components/Toast';
import { spacing } from '@/components/tokens';
import type { PaymentProfileRecord } from '@/data/records/payment';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import { updateSubscriptionColor } from '@/data/requests/subscription';
import { isCanceledProductSubscription } from '@/data/selectors/subscriptionPredicates';
import { useOutcome } from '@/data/store/useOutcome';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';

import { ActiveSubscription } from './ActiveSubscription';
import { CanceledSubscription } from './CanceledSubscription';
import type { Payment } from './payment';
import { useItemAddedToast } from './useItemAddedToast';

interface ProductSubscriptionViewProps {
  subscription: StoredSubscription;
  paymentProfile?: PaymentProfileRecord;
  showItemAddedToast: boolean;
  changePaymentMethod: () => void;
}

/** An auto-delivery, running or canceled. */
export function ProductSubscriptionView({
  subscription,
  paymentProfile,
  showItemAddedToast,
  changePaymentMethod,
}: ProductSubscriptionViewProps) {
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  const report = useOutcomeToast();
  useItemAddedToast(showItemAddedToast, subscription, paymentProfile);
  // The shade is chosen on another screen, which has closed by the time that the answer comes.
  useOutcome(updateSubscriptionColor, { onError: (error) => report({ status: 'ERROR', error }) });

  const isApplePay = paymentProfile?.paymentGateway === PAYMENT_GATEWAYS.applepay;
  const payment: Payment = {
    profile: paymentProfile,
    change: changePaymentMethod,
    isApplePay,
    isNoticeShown,
    unlessApplePay: (change) => (isApplePay ? setIsNoticeShown(true) : change()),
  };
  const Layout = isCanceledProductSubscription(subscription) ? CanceledSubscription : ActiveSubscription;

  return (
    <View style={styles.view}>
      <Layout subscription={subscription} payment={payment} />
      <ApplePayDisabledModal
        showModal={isNoticeShown}
        onButtonPress={changePaymentMethod}
        onCloseModal={() => setIsNoticeShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { paddingTop: spacing['2xl'], paddingHorizontal: spacing.lg, gap: spacing['2xl'] },
});
