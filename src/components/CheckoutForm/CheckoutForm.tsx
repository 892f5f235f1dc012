import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import type { CustomerAddress } from '@/data/records/address';
import type { PaymentProfileRecord } from '@/data/records/payment';
import { addressSelector, paymentProfilesSelector } from '@/data/selectors/account';
import { PAYMENT_GATEWAYS, PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { SelectedAddress } from './SelectedAddress';
import { SelectedPaymentProfile } from './SelectedPaymentProfile';
import { TermsAndConditionsAcceptance } from './TermsAndConditionsAcceptance';

const texts = strings.CHECKOUT;

/** The offer to pay later gives way to the method that is made of it. */
const isSameMethod = (listed: PaymentProfileRecord, chosen: PaymentProfileRecord) =>
  chosen.paymentProfileId === PAYMENT_PROFILE_AFTERPAY.paymentProfileId
    ? listed.paymentGateway === PAYMENT_GATEWAYS.afterpay
    : listed.paymentProfileId === chosen.paymentProfileId;

interface CheckoutFormProps {
  onSubmit: (choice: { paymentProfile?: PaymentProfileRecord; shippingAddress?: CustomerAddress }) => void;
  /** Pay-later has a step more, so with it the button reads "CONTINUE". */
  buttonTitle: string;
  buttonHint: string;
  /** Shows the payment row; nothing goes without a payment method then. */
  showChangePayment?: boolean;
  selectAddress?: boolean;
  disabled?: boolean;
  disabledReason?: string;
  loading?: boolean;
  /** Hears of the first selection and of every later one. */
  setSelectedPaymentProfile?: (profile?: PaymentProfileRecord) => void;
}

/** The foot of a payment screen: where to ship, what to pay with, and the button. It pays nothing itself. */
export function CheckoutForm({
  onSubmit,
  buttonTitle,
  buttonHint,
  showChangePayment = true,
  selectAddress = false,
  disabled = false,
  disabledReason,
  loading = false,
  setSelectedPaymentProfile,
}: CheckoutFormProps) {
  const [chosenProfile, setPaymentProfile] = useState<PaymentProfileRecord>();
  const [chosenAddress, setShippingAddress] = useState<CustomerAddress>();
  // Always one of the lists, as the rows show it: they may arrive after the form, and change while it is open.
  const paymentProfile = useSelector(paymentProfilesSelector).find((profile) =>
    chosenProfile ? isSameMethod(profile, chosenProfile) : profile.is_default,
  );
  const shippingAddress = Object.values(useSelector(addressSelector).addresses ?? {}).find((address) =>
    chosenAddress ? address.id === chosenAddress.id : address.is_default_shipping,
  );
  const report = useRef(setSelectedPaymentProfile);
  useEffect(() => {
    report.current = setSelectedPaymentProfile;
  });
  useEffect(() => void report.current?.(paymentProfile), [paymentProfile]);

  const title = paymentProfile?.paymentGateway === PAYMENT_GATEWAYS.afterpay ? texts.continue : buttonTitle;
  return (
    <View style={styles.form}>
      <TermsAndConditionsAcceptance showPayNowLabel={title === texts.payNow} />
      <View
        testID={testIds.CHECKOUT.paymentSection}
        role="group"
        accessibilityLabel={texts.paymentSection}
        accessibilityHint={texts.paymentSection}
        style={styles.section}
      >
        {selectAddress && (
          <SelectedAddress addressId={shippingAddress?.id} onAddressSelected={setShippingAddress} />
        )}
        {showChangePayment && (
          <SelectedPaymentProfile
            paymentProfileId={paymentProfile?.paymentProfileId}
            onPaymentProfileSelected={setPaymentProfile}
          />
        )}
        <Button
          large
          title={title}
          testID={testIds.CHECKOUT.checkoutButton}
          accessibilityLabel={title}
          accessibilityHint={buttonHint}
          disabled={disabled || (showChangePayment && !paymentProfile)}
          loading={loading}
          onPress={() => onSubmit({ paymentProfile, shippingAddress })}
          style={styles.button}
        />
        {disabled && !!disabledReason && (
          <Text type="P2" color={Colors.textColor4} textAlign="center">
            {disabledReason}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: spacing.lg },
  section: { gap: spacing.sm },
  button: { minHeight: 48 },
});
