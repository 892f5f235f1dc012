import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { ItemList } from '@/components/ItemList';
import { Text } from '@/components/Text';
import { setRestartAddress } from '@/data/requests/account';
import { addressSelector } from '@/data/selectors/account';
import { shownItemsOf } from '@/data/selectors/shipment';
import { useAppDispatch } from '@/data/store/hooks';
import { formatDay } from '@/text/dates';
import { strings } from '@/text/strings';
import { SUBSCRIPTION_STATUS, SUCCESS_MESSAGES } from '@/text/subscriptionConstants';

import { Section } from './Section';
import { SubscriptionInfo } from './SubscriptionInfo';
import type { PaidSubscription } from './payment';
import { useSubscriptionUpdate } from './useSubscriptionUpdate';

const texts = strings.SUBSCRIPTION;

export function CanceledSubscription({ subscription, payment }: PaidSubscription) {
  const { id, frequency, last_canceled_at } = subscription;
  const { address: ownAddress, shipping_address_id: ownAddressId } = subscription;
  const update = useSubscriptionUpdate(id);
  const dispatch = useAppDispatch();
  const { defaultAddress, restartAddresses } = useSelector(addressSelector);
  const cancelation = `${id} ${last_canceled_at}`;
  const chosenId = restartAddresses[cancelation];
  // Unless she has chosen it since, its own may be a home that she has left.
  const address =
    ownAddress && chosenId && chosenId === ownAddressId ? { ...ownAddress, id: chosenId } : defaultAddress;

  const reactivate = () =>
    update(
      {
        status: SUBSCRIPTION_STATUS.ACTIVE,
        frequency,
        shipping_address_id: address?.id,
        payment_id: payment.profile?.paymentProfileId,
      },
      SUCCESS_MESSAGES.reactivateSubscription,
    );

  return (
    <>
      <Section title={texts.membershipCanceled}>
        <Text>{formatDay(last_canceled_at, 'MEMBERSHIP_SHIPMENT_FORMAT')}</Text>
        <View style={styles.items}>
          <ItemList
            scrollEnabled={false}
            showTotal={false}
            items={shownItemsOf(subscription).map(({ product }, place) => ({
              id: place,
              type: 'product',
              code: product.code,
              name: product.product_type_display_name,
              description: product.name,
              image: product.imagery?.standard?.url ?? product.images?.small,
            }))}
          />
        </View>
      </Section>
      <SubscriptionInfo
        subscriptionId={id}
        address={address}
        payment={payment}
        onAddressSaved={(addressId) => dispatch(setRestartAddress({ cancelation, addressId }))}
      />
      <Button
        large
        secondary
        title={texts.reactivateSubscription}
        accessibilityLabel={texts.reactivateSubscriptionAccessibilityLabel}
        accessibilityHint={texts.reactivateSubscriptionAccessibilityHint}
        disabled={!frequency || !address || !payment.profile}
        onPress={() => payment.unlessApplePay(reactivate)}
      />
    </>
  );
}

const styles = StyleSheet.create({ items: { opacity: 0.6 } });
