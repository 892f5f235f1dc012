import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PauseIcon, RefreshIcon, StoreIcon } from '@/assets/icons';
import { svgIcons } from '@/assets/svgIcons';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { shipRefillWithCart } from '@/data/requests/subscription';
import { getSubscriptionMainProduct } from '@/data/selectors/subscriptionPredicates';
import { useAction } from '@/data/store/useAction';
import { useDYEvent } from '@/integrations/personalisation';
import { go } from '@/navigation/go';
import { leavePicker } from '@/navigation/leavePicker';
import * as routes from '@/navigation/routes';
import { formatDay } from '@/text/dates';
import { pluralize, strings } from '@/text/strings';
import { SUCCESS_MESSAGES } from '@/text/subscriptionConstants';

import { ActionButton } from './ActionButton';
import { Section } from './Section';
import type { PaidSubscription } from './payment';
import { useSubscriptionUpdate } from './useSubscriptionUpdate';

const texts = strings.SUBSCRIPTION;
const ids = testIds.SUBSCRIPTION;

/** When the next boxes come, and the four ways to change that. */
export function UpcomingShipments({ subscription, payment }: PaidSubscription) {
  const { id: subscriptionId, frequency, next, nextDates = [] } = subscription;
  const navigation = useNavigation();
  const { trackDYEvent } = useDYEvent();
  const report = useOutcomeToast();
  const update = useSubscriptionUpdate(subscriptionId);
  const fillBag = useAction(shipRefillWithCart);

  const shipTo = async (target: typeof routes.CHECKOUT_WEBVIEW_SCREEN | typeof routes.BOPIS_SCREEN) => {
    // Who has left meanwhile finds the shipment in her bag.
    if (report(await fillBag.run({ subscriptionId })) && navigation.isFocused()) go(target);
  };
  const editFrequency = () => {
    trackDYEvent({ name: 'subscriptionFrequencyChange' });
    payment.unlessApplePay(() => {
      const offered = getSubscriptionMainProduct(subscription)?.product.product_type_sub_frequencies;
      if (!offered) return;
      go(routes.CHANGE_FREQUENCY_SCREEN, {
        frequency,
        frequencies: offered.split(','),
        onFrequencySelected: (weeks) =>
          leavePicker(() => update({ frequency: weeks }, SUCCESS_MESSAGES.shippingFrequency)),
      });
    });
  };
  const pause = () => {
    trackDYEvent({ name: 'subscriptionPause' });
    payment.unlessApplePay(() => go(routes.POSTPONE_SHIPMENT_SCREEN, { subscriptionId, originalDate: next }));
  };

  return (
    <>
      <Section title={texts.nextTitle}>
        <View style={styles.dates}>
          {nextDates.map((day, place) => (
            <Text key={day}>
              {formatDay(day, 'MEMBERSHIP_SHIPMENT_FORMAT')}
              {place < nextDates.length - 1 && ' | '}
            </Text>
          ))}
        </View>
        <Text>{strings.formatString(pluralize(frequency, texts.frequency), frequency)}</Text>
      </Section>
      <View style={styles.grid}>
        <View style={styles.row}>
          <ActionButton
            icon={svgIcons.TRUCK}
            title={texts.shipNow}
            testID={ids.shipNow}
            accessibilityLabel={texts.shipNowAccessibilityLabel}
            accessibilityHint={texts.shipNowAccessibilityHint}
            onPress={() => shipTo(routes.CHECKOUT_WEBVIEW_SCREEN)}
          />
          <ActionButton
            icon={StoreIcon}
            title={texts.pickUpInStore}
            testID={ids.pickUpInStore}
            accessibilityLabel={texts.pickUpInStoreAccessibilityLabel}
            accessibilityHint={texts.pickUpInStoreAccessibilityHint}
            onPress={() => shipTo(routes.BOPIS_SCREEN)}
          />
        </View>
        <View style={styles.row}>
          <ActionButton
            icon={RefreshIcon}
            title={texts.editFrequency}
            testID={ids.changeSubscriptionFrequency}
            accessibilityLabel={texts.changeSubscriptionFrequencyAccessibilityLabel}
            accessibilityHint={texts.changeSubscriptionFrequencyAccessibilityHint}
            onPress={editFrequency}
          />
          <ActionButton
            icon={PauseIcon}
            title={texts.postponeSubscription}
            testID={ids.postponeSubscriptionPayment}
            accessibilityLabel={texts.postponeSubscriptionAccessibilityLabel}
            accessibilityHint={texts.postponeSubscriptionAccessibilityHint}
            onPress={pause}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', flexWrap: 'wrap' },
  grid: { gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.sm },
});
