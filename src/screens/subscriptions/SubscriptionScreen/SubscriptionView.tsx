import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { useChangePaymentMethod } from '@/components/ChangePaymentMethod';
import { usePermissionModal } from '@/components/PermissionModal';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import { subscriptionPaymentProfileSelector } from '@/data/selectors/subscription';
import {
  isPendingCancelPvProSubscription,
  isProductSubscription,
} from '@/data/selectors/subscriptionPredicates';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { CANCEL_PRODUCT_SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { TressarySubscriptionView } from '@/screens/memberships';
import { pendingCancelationFormatter } from '@/text/dates';
import { strings } from '@/text/strings';
import { SUCCESS_MESSAGES } from '@/text/subscriptionConstants';

import { PENDING_CANCELATION } from '../pendingCancelation';

import { cancelPageOf, cancelTitleOf } from './cancellation';
import { ProductSubscriptionView } from './product/ProductSubscriptionView';

const texts = strings.SUBSCRIPTION;

export interface SubscriptionViewProps {
  subscription: StoredSubscription;
  /** The customer has just moved up to Pro+. */
  upgraded: boolean;
  showItemAddedToast: boolean;
  /** One of the two has been told, and mustn't be again. */
  onNewsShown: () => void;
}

/** A record of the older form: the view of its kind, and the way to cancel it. */
export function SubscriptionView({
  subscription,
  upgraded,
  showItemAddedToast,
  onNewsShown,
}: SubscriptionViewProps) {
  const { trackEvent } = useAnalytics();
  const { requestPermission } = usePermissionModal();
  const isProduct = isProductSubscription(subscription);
  const paymentProfile = useSelector((state: RootState) =>
    subscriptionPaymentProfileSelector(state, subscription),
  );
  const { changePaymentMethod } = useChangePaymentMethod({
    subscriptionId: subscription.id,
    paymentProfileId: paymentProfile?.paymentProfileId,
    successMessage: SUCCESS_MESSAGES.shippingPaymentMethod,
    onChanged: () => isProduct && requestPermission('PUSH_NOTIFICATIONS'),
  });

  const forgetNews = useEffectEvent(onNewsShown);
  useEffect(() => {
    if (upgraded || showItemAddedToast) forgetNews();
  }, [upgraded, showItemAddedToast]);

  const cancelSubscription = () => {
    const { event, route } = cancelPageOf(subscription);
    if (event) trackEvent({ eventName: event });
    if (route === CANCEL_PRODUCT_SUBSCRIPTION_SCREEN) go(route, { subscriptionId: subscription.id });
    else go(route);
  };
  const cancelTitle = cancelTitleOf(subscription);
  const lastPayment = pendingCancelationFormatter(subscription.minimum_cancel_date);

  return (
    <View
      testID={texts.SUBSCRIPTION_VIEW}
      accessibilityLabel={texts.SUBSCRIPTION_VIEW}
      accessibilityHint={texts.SUBSCRIPTION_VIEW}
      style={styles.view}
    >
      {isProduct ? (
        <ProductSubscriptionView
          subscription={subscription}
          paymentProfile={paymentProfile}
          showItemAddedToast={showItemAddedToast}
          changePaymentMethod={changePaymentMethod}
        />
      ) : (
        <TressarySubscriptionView
          subscription={subscription}
          paymentProfile={paymentProfile}
          upgraded={upgraded}
          changePaymentMethod={changePaymentMethod}
          cancelSubscription={cancelSubscription}
        />
      )}
      {isPendingCancelPvProSubscription(subscription) && lastPayment !== '' && (
        <Text type="H3" textAlign="center" style={[styles.foot, styles.quiet]}>
          {PENDING_CANCELATION} {lastPayment}
        </Text>
      )}
      {cancelTitle && (
        <Button
          secondary
          title={cancelTitle}
          testID={testIds.SUBSCRIPTION.cancelSubscriptionButton}
          accessibilityLabel={texts.cancelSubscriptionAccessibilityLabel}
          accessibilityHint={texts.cancelSubscriptionAccessibilityHint}
          style={styles.foot}
          textStyle={styles.quiet}
          onPress={cancelSubscription}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1 },
  foot: { alignSelf: 'center', marginTop: spacing.lg, marginHorizontal: spacing.lg },
  quiet: { color: Colors.textColor4, textDecorationLine: 'underline' },
});
