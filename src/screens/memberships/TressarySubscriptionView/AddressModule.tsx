import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { updateSubscriptionAddress } from '@/data/requests/subscription';
import { defaultAddressSelector } from '@/data/selectors/account';
import { useAction } from '@/data/store/useAction';
import { go } from '@/navigation/go';
import { leavePicker } from '@/navigation/leavePicker';
import { ADDRESSES_SCREEN } from '@/navigation/routes';
import { getFullAddressFormatted } from '@/text/addressTexts';
import { strings } from '@/text/strings';
import { SUCCESS_MESSAGES } from '@/text/subscriptionConstants';

import { SubscriptionScreenSection } from '../kit/SubscriptionScreenSection';

import type { Membership } from './tiers';

const texts = strings.ADDRESS_MODULE;

/** Where Color+ ships to. */
export function AddressModule({
  membership: { id, address, shipping_address_id },
}: {
  membership: Membership;
}) {
  const report = useOutcomeToast();
  const defaultAddress = useSelector(defaultAddressSelector);
  const update = useAction(updateSubscriptionAddress);
  if (!address) return null;

  const shipTo = async (addressId: number) =>
    report(await update.run({ subscriptionId: id, addressId }), SUCCESS_MESSAGES.shippingAddress);
  const change = () =>
    go(ADDRESSES_SCREEN, {
      addressId: shipping_address_id ?? defaultAddress?.id,
      onAddressSelected: (chosen) => leavePicker(() => shipTo(chosen.id)),
    });

  const { street_1: street1, street_2: street2, post_code: postCode, city, region } = address;
  return (
    <SubscriptionScreenSection title={texts.shippingInformation}>
      <Card style={styles.card}>
        <Text type="P3" numberOfLines={3}>
          {getFullAddressFormatted({ street1, street2, postCode, city, region }, true)}
        </Text>
        <Button
          secondary
          title={texts.changeAddress}
          testID={testIds.ADDRESS_MODULE.changeAddress}
          accessibilityLabel={texts.changeAddress}
          accessibilityHint={texts.changeAddress}
          loading={update.isRunning}
          textStyle={styles.buttonText}
          onPress={change}
        />
      </Card>
    </SubscriptionScreenSection>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.lg, paddingBottom: spacing['2xs'] },
  buttonText: { fontSize: 14, lineHeight: 18 },
});
