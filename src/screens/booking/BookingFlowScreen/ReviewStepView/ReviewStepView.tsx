import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { SelectedPaymentProfile } from '@/components/CheckoutForm';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { PaymentDetailsCredits } from '@/components/PaymentDetails';
import { Text } from '@/components/Text';
import { useForm, useInputProps, useValidator } from '@/components/form';
import { containerStyles, spacing } from '@/components/tokens';
import { useBookingChoices } from '@/data/booking/useBookingChoices';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useCalculateTotals, useIsPaymentMethodRequired } from '@/data/queries/booking';
import { paymentProfilesSelector } from '@/data/selectors/account';
import { useAnalytics } from '@/integrations/analytics';
import { PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';
import type { Constraints } from '@/text/validation';
import { PHONE_NUMBER_PATTERN } from '@/text/validation';

import { LegalText } from './LegalText';
import { PausedMembershipWarning } from './PausedMembershipWarning';
import { ReviewInfoCard } from './ReviewInfoCard';
import { ReviewLayout } from './ReviewLayout';
import { ReviewLocationCard } from './ReviewLocationCard';
import { ReviewPromoCodeArea } from './ReviewPromoCodeArea';
import { ReviewPromosCard } from './ReviewPromosCard';
import { ReviewServiceCard } from './ReviewServiceCard';
import type { BookingOrigin } from './useBookAppointment';
import { useBookAppointment } from './useBookAppointment';

const texts = strings.REVIEW_STEP_VIEW;

/** They tell of a wrong number, but never hold a booking back. */
const reviewAppointmentValidations: Constraints<{ phone: string }> = {
  phone: { presence: true, format: { pattern: PHONE_NUMBER_PATTERN } },
};

function bookButtonTitle(isEdit: boolean, pays: boolean) {
  if (pays) return isEdit ? texts.payAndEdit : texts.payAndBook;
  return isEdit ? texts.editService : texts.confirm;
}

export function ReviewStepView({ origin }: { origin: BookingOrigin }) {
  const { serviceId, editAppointmentId, isPvProPlusLoading, ...chosen } = useBookingChoices(
    'serviceId',
    'editAppointmentId',
    'isPvProPlusLoading',
    'paymentMethodId',
  );
  const { phone, setPhone, setPaymentMethodId, setPvProPlusMembershipOptIn } = useBookingFlow.getState();
  const {
    appointmentTotals,
    selectedMembership,
    isAppointmentTotalsLoading,
    didAppointmentTotalsFail,
    refetchAppointmentTotals,
  } = useCalculateTotals();
  const buysMembership = Boolean(selectedMembership);
  const needsPaymentMethod = useIsPaymentMethodRequired(serviceId, buysMembership) || buysMembership;
  const { handleBookAppointment, isLoading: isBooking } = useBookAppointment(origin);
  const { trackEvent } = useAnalytics();

  // Pay-later stands among the payment profiles, and can't secure a booking.
  const profiles = useSelector(paymentProfilesSelector);
  const [defaultMethodId] = useState(
    () =>
      profiles.find(
        ({ is_default, paymentProfileId }) =>
          is_default && paymentProfileId !== PAYMENT_PROFILE_AFTERPAY.paymentProfileId,
      )?.paymentProfileId,
  );
  const paymentMethodId = chosen.paymentMethodId ?? defaultMethodId;

  const form = useForm({
    initialValues: { phone },
    validator: useValidator(reviewAppointmentValidations),
    validateOnChange: true,
    validateOnBlur: true,
    skipValidationOnSubmit: true,
    onSubmit() {
      trackEvent({ eventName: editAppointmentId ? 'EDIT_SERVICE_SUBMIT' : 'REVIEW_SCREEN_BOOK' });
      handleBookAppointment({ totals: appointmentTotals!, membership: selectedMembership, paymentMethodId });
    },
  });
  const phoneProps = useInputProps(form)('phone');

  // What the cart holds is bought, whoever put it there or took it out.
  useEffect(() => {
    if (selectedMembership !== undefined) setPvProPlusMembershipOptIn(buysMembership);
  }, [selectedMembership, buysMembership, setPvProPlusMembershipOptIn]);

  if (isAppointmentTotalsLoading || isPvProPlusLoading) return <Loader fullScreen />;
  if (didAppointmentTotalsFail || !appointmentTotals)
    return <ErrorScreen hasRetryButton onRetry={() => refetchAppointmentTotals()} />;

  const { grandTotal, creditsBalance } = appointmentTotals.totals;
  return (
    <ReviewLayout
      isLocked={isBooking}
      footer={
        <>
          {needsPaymentMethod && (
            <SelectedPaymentProfile
              navigateToLocalScreen
              paymentProfileId={paymentMethodId}
              onPaymentProfileSelected={({ paymentProfileId }) => setPaymentMethodId(paymentProfileId)}
            />
          )}
          <ReviewPromoCodeArea onApplyCodeTap={() => trackEvent({ eventName: 'REVIEW_SCREEN_PROMO' })} />
          <View style={containerStyles.centerSpacedRowContainer}>
            <Text type="P2_B">{texts.total}</Text>
            <Text type="P1_B">{grandTotal ? formatPrice(grandTotal) : strings.FREE}</Text>
          </View>
          <PausedMembershipWarning />
          <Button
            large
            title={bookButtonTitle(Boolean(editAppointmentId), buysMembership)}
            loading={isBooking}
            onPress={form.handleSubmit}
          />
          <LegalText />
        </>
      }
    >
      <View style={styles.titles}>
        <Text type="H2_B" role="heading" textAlign="center">
          {texts.oneStepAway}
        </Text>
        <Text textAlign="center">{texts.reviewAndConfirm}</Text>
      </View>
      <ReviewInfoCard
        phoneProps={{
          ...phoneProps,
          onChangeText(typed) {
            phoneProps.onChangeText(typed);
            setPhone(typed);
          },
        }}
      />
      <ReviewLocationCard />
      <ReviewServiceCard selectedMembership={selectedMembership} />
      <ReviewPromosCard appliedPromos={appointmentTotals.appliedPromos} />
      {!!creditsBalance && (
        <>
          <PaymentDetailsCredits isReadOnly creditsBalance={creditsBalance} />
          <Text type="P3_SLH" textAlign="center">
            {texts.creditsInfo}
          </Text>
        </>
      )}
    </ReviewLayout>
  );
}

const styles = StyleSheet.create({ titles: { paddingBottom: spacing['4xs'] } });
