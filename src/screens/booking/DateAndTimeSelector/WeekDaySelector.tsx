/*
 * Shows a title bar with two arrows above a row of seven days. It keeps no state: the first day
 * comes from the host, the week helpers derive the days, the title and the neighboring weeks from
 * it, and the arrows report a new first day. How a day looks is left to renderDay, while a tap on
 * the title is passed on.
 */
import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Chevron } from '@/components/Chevron';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { ColorAlpha, Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { daysOfWeek, getNextWeek, getPreviousWeek, hasPreviousWeek, weekTitle } from './weeks';

const texts = strings.DATE_AND_TIME_SELECTOR;

interface WeekDaySelectorProps {
  /**
   * Can be any weekday, since the row simply runs seven days from it.
   */
  weekStart: Date;
  /** Gets the first day of the week before or after. */
  onWeekChange: (weekStart: Date) => void;
  onWeekTitleTap: () => void;
  renderDay: (day: Date) => ReactNode;
}

/**
 * The left arrow works while the week starts after today, and its target is never earlier than
 * today. If today is the 10th and the week starts on the 13th, going back leads to the 10th, not
 * the 6th, and both weeks show the 13th to the 16th.
 */
export const WeekDaySelector = ({
  weekStart,
  onWeekChange,
  onWeekTitleTap,
  renderDay,
}: WeekDaySelectorProps) => (
  <View style={styles.selector}>
    <View style={containerStyles.centerSpacedRowContainer}>
      <Move
        direction="left"
        label={texts.previousWeek}
        disabled={!hasPreviousWeek(weekStart)}
        onPress={() => onWeekChange(getPreviousWeek(weekStart))}
      />
      <TouchableOpacity role="button" onPress={onWeekTitleTap} style={styles.titleButton}>
        <Image source={images.CALENDAR_ICON} style={styles.calendar} />
        <Text type="P1_B" numberOfLines={1} style={styles.title}>
          {weekTitle(weekStart).toUpperCase()}
        </Text>
      </TouchableOpacity>
      <Move direction="right" label={texts.nextWeek} onPress={() => onWeekChange(getNextWeek(weekStart))} />
    </View>
    <View style={containerStyles.rowWithSpaceBetween}>
      {daysOfWeek(weekStart).map((day) => (
        <Fragment key={day.getTime()}>{renderDay(day)}</Fragment>
      ))}
    </View>
  </View>
);

interface MoveProps {
  direction: 'left' | 'right';
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The chevron carries no text, so the label is what a screen reader gets. When disabled, the alpha
 * suffix appended to the color fades it.
 */
const Move = ({ direction, label, disabled = false, onPress }: MoveProps) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={styles.move}
  >
    <Chevron direction={direction} color={`${Colors.ctaColor1}${disabled ? ColorAlpha[50] : ''}`} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  selector: { gap: spacing['2xs'] },
  move: { ...containerStyles.centerContainer, width: 40, height: 44 },
  titleButton: {
    ...containerStyles.centerRowContainer,
    gap: spacing['2xs'],
    height: 44,
    paddingHorizontal: spacing.sm,
  },
  calendar: { width: 20, height: 20 },
  title: { textDecorationLine: 'underline' },
});
