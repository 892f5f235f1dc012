/*
 * Joins a strip of seven days, a legend and the times of the selected day. The first day of the
 * strip is state here, while the selected day and time come from the host and go back to it
 * through callbacks. The visible week sets the range of the query, and its answer feeds both the
 * looks of the days and the list of times. The arrows, the calendar and the jump to the next free
 * date all pass through one function that moves the strip and selects the day together.
 */
import { max, startOfToday } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DashedDivider } from '@/components/DashedDivider';
import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';
import type { Diary } from '@/data/queries/booking';
import { useBookingDaysInfo } from '@/data/queries/booking';
import type { TimeSlot } from '@/data/records/salon';
import { go } from '@/navigation/go';
import { formatDate, fromCalDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { FailurePlaceholder } from '../FailurePlaceholder';

import { BookingFlowDayOfMonthView } from './BookingFlowDayOfMonthView';
import { DateLocationEmpty } from './DateLocationEmpty';
import { DayOfMonthCaptionView } from './DayOfMonthCaptionView';
import { TimeSlotGridView } from './TimeSlotGridView';
import { WeekDaySelector } from './WeekDaySelector';
import { lastDayOfWeek } from './weeks';

interface BookingFlowDateAndTimeSelectorProps extends Diary {
  selectedDay: Date;
  onDaySelect: (day: Date) => void;
  selectedTimeSlot: TimeSlot | null;
  /** Null follows every choice of a day. */
  onTimeSlotSelect: (slot: TimeSlot | null) => void;
  /** They get a star. Sunday is 0. */
  variablePricingWeekDays?: number[];
}

/** Seven days of a salon's diary and the free times of the chosen one. Its host keeps the choice. */
export function BookingFlowDateAndTimeSelector({
  selectedDay,
  onDaySelect,
  selectedTimeSlot,
  onTimeSlotSelect,
  variablePricingWeekDays = [],
  ...diary
}: BookingFlowDateAndTimeSelectorProps) {
  // Starts at the selected day, so the strip opens on it. The stored start may fall into the past:
  // with the 10th stored and today the 12th, the strip runs from the 12th to the 18th.
  const [chosenStart, setWeekStart] = useState(selectedDay);
  // The app may have stayed open overnight.
  const weekStart = max([chosenStart, startOfToday()]);
  // The end is the seventh day itself, six days after the start: a week from the 12th asks for the
  // 12th to the 18th.
  const { getBookingDayInfo, nextAvailableDate, isLoading } = useBookingDaysInfo({
    ...diary,
    startDate: weekStart,
    endDate: lastDayOfWeek(weekStart),
  });
  // A day without an entry in the answer counts as one without times, so the code below needs to
  // handle just an empty list.
  const timeSlots = getBookingDayInfo(selectedDay)?.timeSlots ?? [];

  // The time is cleared after each choice of a day, because a slot belongs to the day it was
  // picked on.
  function selectDay(day: Date) {
    onDaySelect(day);
    onTimeSlotSelect(null);
  }

  // The new first day is also selected, so the selection doesn't stay behind in a week that is out
  // of sight.
  function startWeekOn(day: Date) {
    setWeekStart(day);
    selectDay(day);
  }

  const openCalendar = () =>
    go('AppointmentCalendar', {
      trsId: diary.trsId,
      serviceId: diary.serviceId,
      selectedDay,
      onDaySelected: startWeekOn,
    });

  // The order of the checks matters. Times that are there win over the loader, and the loader wins
  // over the failure, since a date that is still missing while loading says nothing yet.
  function renderTimes() {
    if (timeSlots.length)
      return (
        <TimeSlotGridView
          timeSlots={timeSlots}
          selectedTimeSlot={selectedTimeSlot}
          onTap={onTimeSlotSelect}
        />
      );
    if (isLoading) return <Loader style={styles.loader} />;
    if (!nextAvailableDate) return <FailurePlaceholder />;
    return <DateLocationEmpty nextAvailableDate={fromCalDate(nextAvailableDate)} onJump={startWeekOn} />;
  }

  return (
    <View>
      <WeekDaySelector
        weekStart={weekStart}
        onWeekChange={startWeekOn}
        onWeekTitleTap={openCalendar}
        renderDay={(day) => (
          <BookingFlowDayOfMonthView
            showsWeekday
            day={day}
            selectedDay={selectedDay}
            bookingStatus={getBookingDayInfo(day)?.bookingStatus}
            hasStar={variablePricingWeekDays.includes(day.getDay())}
            onSelect={selectDay}
          />
        )}
      />
      <DashedDivider />
      <View style={styles.legend}>
        <DayOfMonthCaptionView caption="active" />
        <DayOfMonthCaptionView caption="available" />
        <DayOfMonthCaptionView caption="unavailable" />
        <DayOfMonthCaptionView caption="waitlistOnly" />
      </View>
      <Text textAlign="center" style={styles.chosenDay}>
        {strings.SCHEDULE_NEXT_APPOINTMENT_SCREEN.availabilityOn}{' '}
        <Text type="P1_B">{formatDate(selectedDay, 'SCHEDULED_DAY_FORMAT')}</Text>
      </Text>
      {renderTimes()}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.sm },
  chosenDay: { marginVertical: spacing.lg },
  // About as high as the times that follow, so that little moves when they come.
  loader: { height: 260 },
});
