/*
 * Offers a follow-up booking for the salon and service passed in the route's params. The choice of
 * day and slot lives in this component, and `handleBookTap` sends it together with the id of the
 * first reservation. What is on screen follows from the params and the state of the request: a
 * placeholder, the loader, the success view or the pickers. Both ways out, cancel and done, go
 * through `close`.
 */
import { usePreventRemove } from '@react-navigation/native';
import { addDays } from 'date-fns';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { LocationPresenter } from '@/components/LocationPresenter';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { AppColors, spacing } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookNextAppointment } from '@/data/queries/booking';
import type { TimeSlot } from '@/data/records/salon';
import { useAnalytics } from '@/integrations/analytics';
import { goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { VISIT_US_SCREEN } from '@/navigation/routes';
import { IS_IOS } from '@/text/constants';
import { toCalDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { BookingFlowDateAndTimeSelector } from '../DateAndTimeSelector/BookingFlowDateAndTimeSelector';
import { FailurePlaceholder } from '../FailurePlaceholder';
import { bookingStyles } from '../bookingStyles';

import { ScheduleNextAppointmentSuccessView } from './ScheduleNextAppointmentSuccessView';

const texts = strings.SCHEDULE_NEXT_APPOINTMENT_SCREEN;
const ID = testIds.SCHEDULE_NEXT_APPOINTMENT_SCREEN;

/**
 * Empties the shared booking flow before leaving, so that its old choices do not turn up in the
 * next booking. It reads the store through `getState` and needs no hook, hence its place outside
 * the component.
 */
function close() {
  useBookingFlow.getState().reset();
  goInstead(VISIT_US_SCREEN);
}

/** Books the same salon and service once more, right after a booking. It keeps its own choice of day and time. */
export function ScheduleNextAppointmentScreen({
  route: { params = {} },
}: ScreenProps<'ScheduleNextAppointmentScreen'>) {
  // The params fall back to an empty object, so a screen opened without them reaches the
  // placeholder instead of failing here.
  const { originalReservation, trs, service } = params;
  // Starts on the day after the first visit: one on December 3 preselects December 4. Without a
  // reservation it is tomorrow. The function runs on mount only, so later renders keep the
  // customer's choice.
  const [selectedDay, setSelectedDay] = useState(() => addDays(originalReservation?.date ?? new Date(), 1));
  const [selectedTimeSlot, setSelectedTimeSlot] = useState<TimeSlot | null>(null);
  // Hooks have to run on every render, before the check for a missing salon, hence the optional
  // id.
  const { run, isRunning, outcome } = useBookNextAppointment(trs?.id);
  const report = useOutcomeToast();
  const { trackEvent } = useAnalytics();
  const { top } = useSafeAreaInsets();
  // Its success must not go unseen.
  usePreventRemove(isRunning, () => {});

  async function handleBookTap() {
    // A tap before a slot is chosen does nothing.
    if (!originalReservation || !selectedTimeSlot) return;
    const booked = await run({
      reservationId: Number(originalReservation.id),
      nextAppointmentDate: Number(toCalDate(selectedDay)),
      nextAppointmentTimeSlot: selectedTimeSlot,
    });
    // Only a booking that went through is counted. A failure ends with what `report` tells.
    if (report(booked)) trackEvent({ eventName: 'SCHEDULE_NEXT_APPOINTMENT_SUCCESS' });
  }

  // The order counts. The first check lets the code below use salon and service without further
  // tests, and the loader comes before any look at the outcome.
  function renderContent() {
    if (!trs || !service) return <FailurePlaceholder />;
    // The pickers are unmounted meanwhile, but day and slot are kept by the screen itself.
    if (isRunning) return <Loader fullScreen text={texts.bookingLoading} />;
    // Any other outcome falls through to the pickers, with the same day and slot still chosen for
    // another try.
    if (outcome?.status === 'SUCCESS')
      return <ScheduleNextAppointmentSuccessView {...outcome.result} onDoneTap={close} />;
    return (
      <>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={bookingStyles.cards}>
          <Text type="H2_KAPRA" role="heading" color={AppColors.brandColor} textAlign="center">
            {texts.title}
          </Text>
          <BoxView>
            <LocationPresenter title={trs.name} subtitle={service.name} tressaryImageUrl={trs.imageUrl} />
          </BoxView>
          <BookingFlowDateAndTimeSelector
            trsId={trs.id}
            serviceId={service.id}
            selectedDay={selectedDay}
            onDaySelect={setSelectedDay}
            selectedTimeSlot={selectedTimeSlot}
            onTimeSlotSelect={setSelectedTimeSlot}
          />
        </ScrollView>
        <ScreenBottomSection>
          <Button large title={texts.bookButton} onPress={handleBookTap} />
          <TextButton noUnderline text={texts.cancelButton} onTap={close} />
        </ScreenBottomSection>
      </>
    );
  }

  // Off iOS the top padding is the larger of the inset and `spacing.lg`, so a device without an
  // inset still gets a gap.
  return (
    // It has no header. On an iPhone its sheet begins below the status bar anyway.
    <View
      testID={ID}
      accessibilityLabel={ID}
      accessibilityHint={ID}
      style={[bookingStyles.whitePage, !IS_IOS && { paddingTop: Math.max(top, spacing.lg) }]}
    >
      {renderContent()}
    </View>
  );
}
