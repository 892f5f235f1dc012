import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AfterpayPlacement } from '@/components/AfterpayPlacement';
import { CheckoutForm } from '@/components/CheckoutForm';
import { DEFAULT_HORIZONTAL_SEPARATION } from '@/components/tokens';
import type { ReservationCart } from '@/data/records/appointment';
import { getAddresses } from '@/data/requests/account';
import { getPaymentProfiles } from '@/data/requests/payment';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { PAYMENT_GATEWAYS, PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { AfterpayWidget } from './payLater/AfterpayWidget';
import { PayLaterSheet } from './payLater/PayLaterSheet';
import type { PaymentProfile } from './payLater/useAfterpay';
import { useAfterpay } from './payLater/useAfterpay';
import type { PaymentChoice } from './usePayment';

const ADDRESSES = getAddresses();
const METHODS = getPaymentProfiles();

interface TicketPaymentProps {
  ticket: ReservationCart;
  disabled: boolean;
  disabledReason?: string;
  onPay: (choice: PaymentChoice) => void;
}

/** What to pay with, and the button. Pay-later takes a press more: the first one only gets the vendor's consent. */
export function TicketPayment({ ticket, disabled, disabledReason, onPay }: TicketPaymentProps) {
  useOwnRequest(ADDRESSES);
  useOwnRequest(METHODS);
  const { loading, onCheckoutAfterpay, createdMethod } = useAfterpay();
  const [selected, setSelected] = useState<PaymentProfile>();
  const methodFor = (listed?: PaymentProfile) =>
    listed?.paymentProfileId === PAYMENT_PROFILE_AFTERPAY.paymentProfileId ? createdMethod : listed;
  const { paymentGateway, gatewayPaymentId } = methodFor(selected) ?? {};
  const { total } = ticket.paymentInfo.totals;

  return (
    <View>
      <View style={styles.inset}>
        {total > 0 && <AfterpayPlacement amount={total} />}
        {paymentGateway === PAYMENT_GATEWAYS.afterpay && !!gatewayPaymentId && (
          <AfterpayWidget agreement={String(gatewayPaymentId)} amount={total} />
        )}
      </View>
      <CheckoutForm
        buttonTitle={strings.CHECKOUT.payNow}
        buttonHint={strings.CHECKOUT.payNowHint}
        selectAddress={ticket.items.some(({ type }) => type === 'subscription')}
        disabled={disabled}
        disabledReason={disabledReason}
        loading={loading}
        setSelectedPaymentProfile={setSelected}
        onSubmit={({ paymentProfile, shippingAddress }) => {
          const method = methodFor(paymentProfile);
          if (method)
            onPay({ paymentProfileId: method.paymentProfileId, shippingAddressId: shippingAddress?.id });
          else onCheckoutAfterpay();
        }}
      />
      <PayLaterSheet />
    </View>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION } });
