/*
 * Lets the customer pick a day for a salon and service from a calendar whose days carry their
 * booking status. Route parameters win over the booking flow's state, which is read once on mount.
 * A tap on a day only marks it in local state; the select button passes it to onDaySelected and
 * closes the screen.
 */
import { addMonths, endOfMonth, startOfMonth } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { CalendarGridView } from '@/components/CalendarGridView';
import { Loader } from '@/components/Loader';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Colors } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingDaysInfo } from '@/data/queries/booking';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { ScreenIds } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { BookingFlowDayOfMonthView } from '../DateAndTimeSelector/BookingFlowDayOfMonthView';
import { DayOfMonthCaptionView } from '../DateAndTimeSelector/DayOfMonthCaptionView';
import { bookingStyles } from '../bookingStyles';

/**
 * Counted on top of the first month: with 15 May as the selected day the grid runs from 1 May to
 * 31 August.
 */
const MONTHS_AHEAD = 3;
const DAY_HEIGHT = 52;
const ID = ScreenIds.AppointmentCalendarScreen;

/** Four months of a salon's diary. It hands the picked day back to whoever opened it. */
export function AppointmentCalendarScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'AppointmentCalendar'>) {
  // Passing getState as the initialiser takes one snapshot on mount, so later changes in the store
  // don't move the range or the salon beneath the customer.
  const [flow] = useState(useBookingFlow.getState);
  const {
    trsId = flow.trsId,
    serviceId = flow.serviceId,
    selectedDay = flow.selectedDate,
    onDaySelected,
  } = params;
  const [pickedDay, setPickedDay] = useState(selectedDay);
  // Derived from the day the screen was opened with and not from pickedDay, so the months stay put
  // while the customer picks.
  const startDate = startOfMonth(selectedDay);
  const endDate = endOfMonth(addMonths(startDate, MONTHS_AHEAD));
  const { getBookingDayInfo, isLoading } = useBookingDaysInfo({
    trsId,
    serviceId,
    reservationId: flow.editAppointmentId,
    startDate,
    endDate,
  });

  function submitDay() {
    // A second press would close the screen below as well.
    if (!navigation.isFocused()) return;
    onDaySelected?.(pickedDay);
    goBack();
  }

  function renderDayOfMonth(day: Date) {
    // A day without info gets no status and an empty slot list, hence no star.
    const { bookingStatus, timeSlots = [] } = getBookingDayInfo(day) ?? {};
    // One slot with variable pricing is enough to star the day.
    const hasStar = timeSlots.some(({ isVariablePricingAvailable }) => isVariablePricingAvailable);
    return (
      <BookingFlowDayOfMonthView
        day={day}
        selectedDay={pickedDay}
        bookingStatus={bookingStatus}
        hasStar={hasStar}
        onSelect={setPickedDay}
      />
    );
  }

  if (isLoading) return <Loader fullScreen backgroundColor={Colors.uiColor1} />;
  return (
    <View testID={ID} accessibilityLabel={ID} accessibilityHint={ID} style={bookingStyles.whitePage}>
      <CalendarGridView
        startDay={startDate}
        endDay={endDate}
        renderDayOfMonth={renderDayOfMonth}
        dayOfMonthViewHeight={DAY_HEIGHT}
      />
      <ScreenBottomSection>
        <View style={styles.legend}>
          <View>
            <DayOfMonthCaptionView caption="active" />
            <DayOfMonthCaptionView caption="unavailable" />
          </View>
          <View>
            <DayOfMonthCaptionView caption="available" />
            <DayOfMonthCaptionView caption="waitlistOnly" />
          </View>
        </View>
        <Button large title={strings.COMMON.select} onPress={submitDay} />
      </ScreenBottomSection>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-around' },
});
