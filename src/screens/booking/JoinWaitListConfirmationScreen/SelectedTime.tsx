/*
 * Shows one wished range of hours under its label, with the two ends side by side and a thin line
 * between them.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';
import { labelOfHour } from '../waitlistHours';

/**
 * The range is an ordered pair, start first; both ends are raw hours that become text through
 * labelOfHour.
 */
export function SelectedTime({ label, range: [from, to] }: { label: string; range: [string, string] }) {
  const description = strings.formatString(strings.JOIN_WAITLIST.selectedTime, label);
  return (
    <View accessibilityLabel={description} accessibilityHint={description} style={styles.time}>
      <Text type="H3">{label}</Text>
      <View style={styles.ends}>
        <End name={strings.TIME_PERIODS.FROM} hour={from} />
        <View style={styles.divider} />
        <End name={strings.TIME_PERIODS.TO} hour={to} />
      </View>
    </View>
  );
}

/**
 * Each end fills the space it gets, so the two share the width equally around the divider.
 */
const End = ({ name, hour }: { name: string; hour: string }) => (
  <View style={bookingStyles.fill}>
    <Text type="P2" color={Colors.textColor3}>
      {name}
    </Text>
    <Text>{labelOfHour(hour)}</Text>
  </View>
);

const styles = StyleSheet.create({
  time: { gap: spacing['2xs'] },
  ends: { flexDirection: 'row', gap: spacing.lg },
  divider: { width: 1, backgroundColor: Colors.uiColor5 },
});
