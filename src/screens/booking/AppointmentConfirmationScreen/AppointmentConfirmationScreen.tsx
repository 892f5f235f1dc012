/*
 * Shows a booking that has just been made: details, payment, notes and policy, with membership
 * content where it applies. A snapshot of the booking flow is taken on mount and feeds the page,
 * while the flow itself is reset when the screen loses focus. The stored reservation and the
 * queries for salon, service and subscriptions fill in the rest. The header's button, the hardware
 * back and the text button at the bottom all leave through exitConfirmation. If the snapshot has
 * no totals, the screen gives way to the visit-us screen.
 */
import { isValid, startOfDay } from 'date-fns';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppointmentNotesSection, useAppointmentNotes } from '@/components/AppointmentNotes';
import { DetailsSection } from '@/components/AppointmentSummary';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Loader } from '@/components/Loader';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { usePermissionModal } from '@/components/PermissionModal';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { TextButton } from '@/components/TextButton';
import { VqMessage } from '@/components/VqMessage';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingFlowService, useBookingSalon } from '@/data/queries/booking';
import { useSubscriptions } from '@/data/queries/subscriptions';
import type { AppointmentTotals } from '@/data/records/booking';
import { ProPlusUpsellData } from '@/data/records/booking';
import { getSubscriptions } from '@/data/requests/subscription';
import {
  proPlusUpsellDataFromBookingSelector,
  recentlyBookedAppointmentSelector,
} from '@/data/selectors/booking';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { go, goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import {
  APPOINTMENT_CONFIRMATION_SCREEN as ID,
  SUBSCRIPTION_SCREEN,
  VISIT_US_SCREEN,
} from '@/navigation/routes';
import { useHardwareBack } from '@/platform/hardwareBack';
import { PERMISSION_TYPES } from '@/platform/permissions';
import { cancellationPolicy } from '@/text/appointmentTexts';
import { fromCalDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';

import { ProPlusMembershipUpsell } from './ProPlusMembershipUpsell';
import { PvProPlusWelcomeView } from './PvProPlusWelcomeView';
import { useNavigationHeaderDoneButton } from './useNavigationHeaderDoneButton';

const texts = strings.APPOINTMENT_DETAILS_SCREEN;

const goToPerksScreen = () =>
  go(SUBSCRIPTION_SCREEN, { subscriptionCode: strings.SUBSCRIPTION.plenivoProPlusUrlKey });

/** What the totals hold beyond the visit itself is the membership that was paid with it. */
function membershipLines({ totals: { displaySubtotal, serviceTotal } }: AppointmentTotals) {
  // With a displaySubtotal of 250 and a serviceTotal of 150 the result is one line priced 100;
  // with both at 150 the list is empty.
  const price = displaySubtotal - serviceTotal;
  return price > 0 ? [{ description: strings.PVPROPLUS_ADDON_CARD.name, price }] : [];
}

export function AppointmentConfirmationScreen({ navigation }: ScreenProps<'AppointmentConfirmation'>) {
  // The booking ends as soon as another screen comes, but the customer can return to this one.
  const [booked] = useState(useBookingFlow.getState);
  // The page goes on reading the snapshot after the reset, so it still has its booking when the
  // customer returns. addListener returns its own unsubscriber, which the effect uses as clean-up.
  useEffect(() => navigation.addListener('blur', booked.reset), [navigation, booked]);

  const reservation = useSelector(recentlyBookedAppointmentSelector);
  // safeParse doesn't throw: data is undefined when the selected value doesn't fit the schema, and
  // the offer is then left out of the page.
  const offer = ProPlusUpsellData.safeParse(useSelector(proPlusUpsellDataFromBookingSelector)).data;
  const { isScheduleNextAppointmentEnabled } = useSelector(featureFlagsSelector);
  const { salon, isLoading } = useBookingSalon(booked.trsId);
  // Only the salon's loading holds back the whole page. The service is not waited for, and its
  // details card appears once it is there.
  const { bookingFlowService: service } = useBookingFlowService(booked.trsId, booked.serviceId);
  const { subscriptions } = useSubscriptions();
  const notes = useAppointmentNotes(reservation);
  const { trackEvent } = useAnalytics();
  const { requestPermission } = usePermissionModal();
  const dispatch = useAppDispatch();

  function exitConfirmation() {
    // After the first exit the screen is no longer focused, so a second tap neither tracks nor
    // navigates again.
    if (!navigation.isFocused()) return;
    trackEvent({ eventName: 'SCHEDULE_NEXT_APPOINTMENT_DISMISS_TAP' });
    // A flow that was opened by its address has no tabs below it to close onto: it gives way to them.
    goInstead(VISIT_US_SCREEN);
  }
  useNavigationHeaderDoneButton(exitConfirmation);
  useHardwareBack(exitConfirmation);

  // An effect event reads the latest values without being a dependency, so the effect below can
  // run on mount alone.
  const arrive = useEffectEvent(() => {
    // A browser's forward button can lead here with no booking to show.
    if (!booked.totals) return goInstead(VISIT_US_SCREEN);
    // Asks for the subscriptions anew, as the membership may have been bought in this very
    // booking.
    dispatch(getSubscriptions());
    requestPermission(PERMISSION_TYPES.PUSH_NOTIFICATIONS);
  });
  useEffect(() => arrive(), []);

  function goToBookNextScheduleApptScreen() {
    const date = fromCalDate(reservation?.dateValue ?? '');
    // Salon, service and reservation come from separate sources, so one of them can still be
    // missing; the press then does nothing, as it does when the date is invalid.
    if (!salon || !service || !reservation?._id || !isValid(date)) return;
    // The ids are passed as strings, and a salon without a phone number passes an empty one.
    go('ScheduleNextAppointmentScreen', {
      originalReservation: { id: reservation._id, date },
      trs: { id: String(salon.id), name: salon.name, imageUrl: salon.imageUrl, phone: salon.phone ?? '' },
      service: { id: String(service.id), name: service.name },
    });
  }

  // Without totals the loader stays up while the arrival effect replaces the screen; past this
  // line booked.totals can be read without a check.
  if (isLoading || !booked.totals) return <Loader fullScreen />;
  return (
    <View style={bookingStyles.page}>
      <ScrollView
        testID={ID}
        accessibilityLabel={ID}
        accessibilityHint={ID}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={bookingStyles.cards}
      >
        {booked.isPvProPlusMembershipOptIn && !!subscriptions?.plenivoProPlusMembership && (
          <PvProPlusWelcomeView onPerksTap={goToPerksScreen} />
        )}
        {offer && <ProPlusMembershipUpsell {...offer} />}
        {service && (
          <DetailsSection
            showPhone
            showCheckIcon
            title={texts.confirmed}
            titleType="P3"
            selectedDate={startOfDay(booked.selectedDate)}
            startsAt={reservation?.startsAt}
            selectedTimeslot={booked.selectedTimeSlot}
            selectedLocation={salon}
            selectedFinalService={service}
            addOnTreatments={booked.addOnTreatments}
          />
        )}
        <PaymentDetailsSection
          noEditable
          isEstimated
          hideCreditsCard
          showNoChargeText={!booked.isPvProPlusMembershipOptIn}
          service={service}
          addOnTreatments={booked.addOnTreatments}
          items={booked.isPvProPlusMembershipOptIn ? membershipLines(booked.totals) : undefined}
          totals={booked.totals.totals}
          appliedPromos={booked.totals.appliedPromos}
        />
        <Card noShadow>
          <AppointmentNotesSection
            editable
            postConfirmationUpdate
            {...notes}
            onSubmit={() => {
              trackEvent({ eventName: 'NOTES_ADDED' });
              // The notes are spread first, so this onSubmit replaces theirs and has to call it
              // itself for the text to be submitted.
              notes.onSubmit();
            }}
          />
        </Card>
        <VqMessage text={cancellationPolicy(service)} />
      </ScrollView>
      {isScheduleNextAppointmentEnabled && (
        <ScreenBottomSection>
          <Button large title={texts.bookNextAppointmentButton} onPress={goToBookNextScheduleApptScreen} />
          <TextButton noUnderline text={texts.bookNextAppointmentCancelButton} onTap={exitConfirmation} />
        </ScreenBottomSection>
      )}
    </View>
  );
}
