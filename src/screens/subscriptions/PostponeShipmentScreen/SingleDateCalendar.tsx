import { addDays, addMonths } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import { CalendarGridView } from '@/components/CalendarGridView';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { chosen } from '@/platform/chosen';
import type { DisabledDays } from '@/text/dates';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

const DEFAULT_MAX_DAYS_IN_FUTURE = 180;
const MONTHS_AHEAD = 10;
const DAY_SIZE = 38;

interface SingleDateCalendarProps {
  value: Date;
  onChange?: (day: Date) => void;
  disabledDates?: DisabledDays;
  minDate?: Date;
  maxDate?: Date;
}

/** Days in this form compare as their texts do, whatever their hours. */
const keyOf = (day: Date) => formatDate(day, 'CALENDAR_DAY_FORMAT');

/** The months from this one on, with one day to choose. */
export function SingleDateCalendar({
  value,
  onChange,
  disabledDates = {},
  minDate = new Date(),
  maxDate = addDays(new Date(), DEFAULT_MAX_DAYS_IN_FUTURE),
}: SingleDateCalendarProps) {
  const today = new Date();
  const [first, last, selected] = [keyOf(minDate), keyOf(maxDate), keyOf(value)];

  const renderDay = (day: Date) => {
    const key = keyOf(day);
    const isClosed = key in disabledDates;
    const isDisabled = isClosed || key < first || key > last;
    const isSelected = key === selected && !isClosed;
    const color = isDisabled ? Colors.uiColor6 : Colors.brandColor1;
    return (
      <TouchableOpacity
        role="button"
        accessibilityLabel={formatDate(day, 'SUBSCRIPTION_DATE_FORMAT')}
        {...chosen(isSelected)}
        testID={`${testIds.CALENDAR.SELECT_DATE_SLOT}-${key}`}
        disabled={isDisabled}
        hitSlop={4}
        style={[styles.day, isSelected && styles.selected]}
        onPress={() => onChange?.(day)}
      >
        <Text type={isDisabled ? 'P1' : 'P1_B'} color={isSelected ? Colors.uiColor1 : color}>
          {day.getDate()}
        </Text>
      </TouchableOpacity>
    );
  };

  return (
    <CalendarGridView
      testID={testIds.CALENDAR.calendar}
      startDay={today}
      endDay={addMonths(today, MONTHS_AHEAD)}
      weekdayHeader={<Weekdays />}
      dayOfMonthViewHeight={DAY_SIZE + spacing['2xs']}
      renderDayOfMonth={renderDay}
    />
  );
}

const DAYS = Object.keys(strings.WEEKDAYS) as (keyof typeof strings.WEEKDAYS)[];

const Weekdays = () => (
  <View testID={testIds.CALENDAR.daysTitles} style={styles.weekdays}>
    {DAYS.map((day) => (
      <Text
        key={day}
        type="P2_B"
        textAlign="center"
        accessibilityLabel={strings.WEEKDAYS[day]}
        accessibilityHint={strings.SINGLE_DATE_CALENDAR.columnDay}
        style={styles.weekday}
      >
        {strings.WEEKDAYS_SHORT[day]}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  weekdays: {
    flexDirection: 'row',
    paddingVertical: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor4,
  },
  weekday: { flex: 1, textTransform: 'uppercase' },
  day: { ...containerStyles.centerContainer, width: DAY_SIZE, height: DAY_SIZE, borderRadius: DAY_SIZE / 2 },
  selected: { backgroundColor: Colors.brandColor1 },
});
