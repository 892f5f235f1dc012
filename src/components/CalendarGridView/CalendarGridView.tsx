import type { ReactNode } from 'react';
import { useMemo } from 'react';
import type { ColorValue } from 'react-native';
import { SectionList, StyleSheet, View } from 'react-native';

import { Grid } from '@/components/Grid';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { DAYS_IN_WEEK, getMonthDaysSections } from './monthGrids';

interface CalendarGridViewProps {
  /** Any day of the first month. */
  startDay: Date;
  /** Any day of the last month. */
  endDay: Date;
  renderDayOfMonth: (day: Date) => ReactNode;
  dayOfMonthViewHeight: number;
  /** In place of the plain names of the weekdays. */
  weekdayHeader?: ReactNode;
  /** Of what the calendar lies on: it hides the days that scroll under a month's title. */
  backgroundColor?: ColorValue;
  testID?: string;
}

/** A scrolling list of months below the names of the weekdays. Its owner draws the days. */
export function CalendarGridView({
  startDay,
  endDay,
  renderDayOfMonth,
  dayOfMonthViewHeight,
  weekdayHeader = <WeekdayNames />,
  backgroundColor = Colors.uiColor1,
  testID,
}: CalendarGridViewProps) {
  const [start, end] = [startDay.getTime(), endDay.getTime()];
  const sections = useMemo(() => getMonthDaysSections(new Date(start), new Date(end)), [start, end]);

  return (
    <View style={styles.calendar}>
      {weekdayHeader}
      <SectionList
        testID={testID}
        sections={sections}
        stickySectionHeadersEnabled
        renderSectionHeader={({ section }) => (
          <Text type="H2" role="heading" style={[styles.month, { backgroundColor }]}>
            {section.title}
          </Text>
        )}
        renderItem={({ item: weeks }) => (
          <Grid
            columns={DAYS_IN_WEEK}
            rows={weeks.length}
            cellHeight={dayOfMonthViewHeight}
            renderGridCell={({ row, column }) => {
              const day = weeks[row]?.[column];
              return day && <View style={styles.day}>{renderDayOfMonth(day)}</View>;
            }}
          />
        )}
      />
    </View>
  );
}

const WeekdayNames = () => (
  <View style={styles.weekdays}>
    {Object.values(strings.WEEKDAYS_SHORT).map((name) => (
      <Text key={name} textAlign="center" style={styles.weekday}>
        {name}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  calendar: { flex: 1 },
  weekdays: {
    flexDirection: 'row',
    paddingVertical: spacing['2xs'],
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor4,
  },
  weekday: { flex: 1 },
  month: { padding: spacing.lg },
  day: { flex: 1, ...containerStyles.centerContainer },
});
