/*
 * Heads the ongoing visit with a status line, the name of the service and one of three endings:
 * the countdown, the word that checkout is ready, or a line to sit and relax.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { getFullServiceName, isCheckoutEnabled } from '@/data/selectors/appointmentPredicates';
import { APPOINTMENT_FLOW_STATE as FLOW } from '@/text/appointmentConstants';
import { strings } from '@/text/strings';

import { flowStateOf } from '../../visitFacts';
import type { AppointmentViewProps } from '../view';

import { Countdown } from './Countdown';

const texts = strings.ONGOING_APPOINTMENT_DETAILS_SCREEN;

/** How far the service has come. */
export function VisitProgress({ appointment: record }: AppointmentViewProps) {
  const { service, timer } = record.appointment;
  // Both processing states draw the same Countdown, so moving from one to the other keeps its
  // count. Any other state unmounts it.
  const state = flowStateOf(record);
  // The checkout button of OnGoingAppointmentScreen uses the same test, so wording and button
  // change together.
  const isDone = isCheckoutEnabled(state);
  return (
    <View
      testID={testIds.ONGOING_APPOINTMENT_SCREEN.headerSection}
      accessibilityLabel={texts.headerSection}
      accessibilityHint={texts.headerSection}
      style={styles.section}
    >
      <Text type="H3">{isDone ? texts.allDone : texts.happeningNow}</Text>
      <Text type="H1" role="heading" textAlign="center" style={styles.service}>
        {getFullServiceName(service)}
      </Text>
      {state === FLOW.PROCESSING || state === FLOW.POST_PROCESSING ? (
        <Countdown timer={timer} />
      ) : (
        <Text textAlign="center">{isDone ? texts.readyForCheckout : texts.sitAndRelax}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    gap: spacing['2xs'],
    paddingTop: spacing['2xl'],
    paddingBottom: spacing['2xs'],
  },
  service: { textTransform: 'uppercase' },
});
