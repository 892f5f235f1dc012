/*
 * Draws one day as a radio button: an optional weekday, the number in its circle, and a row for
 * the star. The status decides whether the day can be pressed and what the accessibility hint
 * says. The look is chosen separately, since being selected or being today takes precedence over
 * the status. A press hands the day to the host, which keeps the selection.
 */
import { isSameDay, isToday } from 'date-fns';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { BookingDayStatus } from '@/data/records/booking';
import { toggledBySpace } from '@/platform/spaceKey';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';

import { Star, STAR_SIZE } from './Star';

/**
 * Without a circle color the number stands on no background, and without a strikethrough color no
 * line is drawn.
 */
interface Look {
  circle?: string;
  text: string;
  strikethrough?: string;
}

/**
 * Holds the five looks as fixed objects, so that a day whose look stays the same passes the same
 * reference to the memoized number.
 */
const bookingFlowDayStatusThemeRecord: Record<BookingDayStatus | 'today' | 'selected', Look> = {
  available: { text: Colors.brandColor1 },
  unavailable: { text: Colors.black20 },
  waitlistOnly: { text: Colors.black20, strikethrough: Colors.black20 },
  today: { text: Colors.ctaColor1 },
  selected: { circle: Colors.ctaColor1, text: Colors.uiColor1 },
};

interface BookingFlowDayOfMonthViewProps {
  day: Date;
  selectedDay: Date;
  /** A day that the answer doesn't cover is unavailable. */
  bookingStatus?: BookingDayStatus;
  hasStar: boolean;
  showsWeekday?: boolean;
  onSelect: (day: Date) => void;
}

/** A day of the strip or of the calendar. The chosen day and today don't show their status, but obey it. */
export function BookingFlowDayOfMonthView({
  day,
  selectedDay,
  bookingStatus = 'unavailable',
  hasStar,
  showsWeekday = false,
  onSelect,
}: BookingFlowDayOfMonthViewProps) {
  const isSelected = isSameDay(day, selectedDay);
  // A day with waitlistOnly stays pressable although its number is as pale as that of an
  // unavailable one.
  const isDisabled = bookingStatus === 'unavailable';
  // Selected comes before today, and today before the status: an unavailable today is drawn in the
  // today color but can't be pressed.
  const look =
    bookingFlowDayStatusThemeRecord[isSelected ? 'selected' : isToday(day) ? 'today' : bookingStatus];
  // The check is repeated here because toggledBySpace gets this function too, whereas the disabled
  // prop belongs to the Pressable.
  const select = () => !isDisabled && onSelect(day);

  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={formatDate(day, 'FULL_DATE_ACCESSIBILITY')}
      accessibilityHint={strings.DAY_OF_MONTH_CAPTION_VIEW[bookingStatus]}
      disabled={isDisabled}
      onPress={select}
      {...toggledBySpace(select)}
      style={styles.day}
    >
      {showsWeekday && (
        <Text type="H3" color={Colors.textColor3} style={[bookingStyles.upperCase, styles.weekday]}>
          {formatDate(day, 'DAY_OF_WEEK_FORMAT')}
        </Text>
      )}
      <DayOfMonthView number={formatDate(day, 'DAY_OF_MONTH_FORMAT')} look={look} />
      <View style={styles.starRow}>{hasStar && <Star />}</View>
    </Pressable>
  );
}

/**
 * Takes the formatted number rather than the Date, so the shallow comparison of memo holds even
 * when the strip builds new Date objects for the same days.
 */
const DayOfMonthView = memo(function DayOfMonthView({ number, look }: { number: string; look: Look }) {
  return (
    <View style={[styles.circle, { backgroundColor: look.circle }]}>
      <Text type="P1_B" color={look.text}>
        {number}
      </Text>
      {look.strikethrough && <View style={[styles.strike, { backgroundColor: look.strikethrough }]} />}
    </View>
  );
});

/**
 * Sets the circle's size and the length of the strike: both are 40 high, so the turned line spans
 * the whole circle.
 */
const RADIUS = 20;

const styles = StyleSheet.create({
  day: { alignItems: 'center' },
  weekday: { marginBottom: spacing['4xs'] },
  circle: { ...containerStyles.centerContainer, width: 2 * RADIUS, height: 2 * RADIUS, borderRadius: RADIUS },
  strike: { position: 'absolute', width: 2, height: 2 * RADIUS, transform: [{ rotate: '45deg' }] },
  starRow: { height: STAR_SIZE, marginTop: spacing.px },
});
