import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { PaymentMethodIcon } from '@/components/PaymentMethodIcon';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import type { CustomerAddress } from '@/data/records/address';
import { defaultAddressSelector } from '@/data/selectors/account';
import { go } from '@/navigation/go';
import { leavePicker } from '@/navigation/leavePicker';
import { ADDRESSES_SCREEN } from '@/navigation/routes';
import { getFullAddressFormatted } from '@/text/addressTexts';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';
import { SUCCESS_MESSAGES } from '@/text/subscriptionConstants';

import { Section } from './Section';
import type { Payment } from './payment';
import { useSubscriptionUpdate } from './useSubscriptionUpdate';

const texts = strings.SUBSCRIPTION;
const ids = testIds.SUBSCRIPTION;

interface SubscriptionInfoProps {
  subscriptionId: number;
  address?: (Partial<Omit<CustomerAddress, 'id'>> & { id?: number | null }) | null;
  payment: Payment;
  onAddressSaved?: (id: number) => void;
}

/** Where an auto-delivery goes and what pays for it. */
export function SubscriptionInfo({
  subscriptionId,
  address,
  payment,
  onAddressSaved,
}: SubscriptionInfoProps) {
  const update = useSubscriptionUpdate(subscriptionId);
  const defaultAddress = useSelector(defaultAddressSelector);
  const { street_1: street1, street_2: street2, city, region, post_code: postCode } = address ?? {};

  const saveAddress = async ({ id }: CustomerAddress) => {
    if (await update({ shipping_address_id: id }, SUCCESS_MESSAGES.shippingAddress)) onAddressSaved?.(id);
  };
  const changeAddress = () =>
    go(ADDRESSES_SCREEN, {
      addressId: address?.id ?? defaultAddress?.id,
      onAddressSelected: (chosen) => leavePicker(() => saveAddress(chosen)),
    });

  return (
    <>
      <Section title={texts.addressTitle}>
        <View style={styles.row}>
          <Text style={styles.facts}>
            {getFullAddressFormatted({ street1, street2, city, region, postCode }) ?? texts.noAddressSelected}
          </Text>
          <Button
            secondary
            title={texts.changeSubscriptionAddress}
            testID={ids.changeSubscriptionAddress}
            accessibilityLabel={texts.changeSubscriptionAddressAccessibilityLabel}
            accessibilityHint={texts.changeSubscriptionAddressAccessibilityHint}
            style={styles.button}
            onPress={changeAddress}
          />
        </View>
      </Section>
      <PaymentSection {...payment} />
    </>
  );
}

function PaymentSection({ profile, change }: Payment) {
  return (
    <Section title={texts.paymentTitle}>
      <View style={styles.row}>
        {profile ? (
          <View style={styles.facts}>
            <Text type="P2_B">{texts.paymentMethod}</Text>
            <View style={styles.method}>
              <PaymentMethodIcon type={profile.ccType || profile.paymentGateway} />
              <Text style={styles.facts}>
                {profile.ccType ? `${profile.ccType} ****${profile.ccNum ?? ''}` : profile.displayName}
              </Text>
            </View>
          </View>
        ) : (
          <Text style={styles.facts}>{texts.noPaymentProfileSelected}</Text>
        )}
        {profile?.paymentGateway !== PAYMENT_GATEWAYS.afterpay && (
          <Button
            secondary
            title={texts.changeSubscriptionPayment}
            testID={ids.changeSubscriptionPayment}
            accessibilityLabel={texts.changeSubscriptionPaymentAccessibilityLabel}
            accessibilityHint={texts.changeSubscriptionPaymentAccessibilityHint}
            style={styles.button}
            onPress={change}
          />
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, marginTop: spacing['4xs'] },
  facts: { flex: 1 },
  method: { flexDirection: 'row', alignItems: 'center' },
  button: { alignSelf: 'center' },
});
