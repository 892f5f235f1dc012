import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import type { PaymentProfileRecord } from '@/data/records/payment';
import { paymentProfilesSelector } from '@/data/selectors/account';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { PAYMENT_METHODS_SCREEN } from '@/navigation/routes';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { SelectionRow } from './SelectionRow';

interface SelectedPaymentProfileProps {
  paymentProfileId?: number | null;
  onPaymentProfileSelected: (profile: PaymentProfileRecord) => void;
  /** Opens the payment methods above the booking flow, which stays open. */
  navigateToLocalScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SelectedPaymentProfile({
  paymentProfileId,
  onPaymentProfileSelected,
  navigateToLocalScreen = false,
  style,
}: SelectedPaymentProfileProps) {
  const { trackEvent } = useAnalytics();
  const profile = useSelector(paymentProfilesSelector).find(
    (one) => one.paymentProfileId === paymentProfileId,
  );

  return (
    <SelectionRow<PaymentProfileRecord>
      label={strings.CHECKOUT.paymentMethod}
      value={profile?.displayName ?? strings.CHECKOUT.selectPaymentMethod}
      openChoices={(answer) =>
        go(navigateToLocalScreen ? 'PaymentMethods' : PAYMENT_METHODS_SCREEN, {
          selectedPaymentId: profile?.paymentProfileId,
          onPaymentProfileSelected: answer,
        })
      }
      onSelected={(chosen) => {
        if (chosen.paymentGateway === PAYMENT_GATEWAYS.afterpay)
          trackEvent({ eventName: 'PAYMENT_AFTERPAY_SELECTED' });
        onPaymentProfileSelected(chosen);
      }}
      style={style}
    />
  );
}
