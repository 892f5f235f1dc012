/*
 * Draws a card whose header folds the details of the visit in and out, with only that header shown
 * at the start. One boolean in the component's state governs three parts at once: the time and
 * place inside the card, the estimated payment below it, and the notes in a card of their own. The
 * record comes in through props and is only read here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppointmentNotesSection } from '@/components/AppointmentNotes';
import { DetailsSubSection, LocationSubSection, SummaryLink } from '@/components/AppointmentSummary';
import { Card } from '@/components/Card';
import { Chevron } from '@/components/Chevron';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { openPhone } from '@/platform/phone';
import { formatAppointmentTime, formatTimeSection } from '@/text/appointmentTexts';
import { onSalonClock } from '@/text/dates';
import { strings } from '@/text/strings';

import { costOf } from '../../visitFacts';
import type { AppointmentViewProps } from '../view';

const texts = strings.ONGOING_APPOINTMENT_DETAILS_SCREEN;
const { runningLate, REVIEW_SCREEN: summaryTexts } = strings.BOOK_APPOINTMENT;

/** Time, place and estimate of the visit, folded away at first. */
export function AppointmentDetails({ appointment: record }: AppointmentViewProps) {
  // The parts are mounted only while this is true, so folding them away also drops any state they
  // hold themselves.
  const [isExpanded, setIsExpanded] = useState(false);
  // Empty or absent notes leave out their whole card, so no empty frame is drawn under the
  // payment.
  const { notes } = record.appointment;
  return (
    <>
      <Card noShadow style={styles.card}>
        <TouchableOpacity
          role="button"
          aria-expanded={isExpanded}
          style={styles.header}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text type="H2">{texts.appointmentDetails}</Text>
          <Chevron direction={isExpanded ? 'down' : 'up'} />
        </TouchableOpacity>
        {isExpanded && <TimeAndPlace appointment={record} />}
      </Card>
      {isExpanded && (
        <PaymentDetailsSection
          {...costOf(record)}
          isEstimated
          hideCreditsCard
          items={record.productItems?.map(({ name, price, quantity }, id) => ({
            id,
            description: name,
            price: price * quantity,
            quantity,
          }))}
        />
      )}
      {isExpanded && !!notes && (
        <Card noShadow>
          <AppointmentNotesSection notes={notes} />
        </Card>
      )}
    </>
  );
}

/**
 * Mounted only while the card is unfolded, so the texts below are not worked out for a folded one.
 * The phone block, with its line above, needs a location that has a number.
 */
function TimeAndPlace({ appointment: { appointment, location } }: AppointmentViewProps) {
  const { startsAt, startTime, time, service } = appointment;
  // The nested time wins, and startTime steps in only when it is null or undefined. An empty
  // string would be passed on as it is.
  const { firstTimeRow, secondTimeRow } = formatTimeSection(
    time?.time ?? startTime,
    onSalonClock(startsAt, startTime),
  );
  // The second column and the separating line both hang on this value, so without a duration they
  // go together.
  const duration = formatAppointmentTime(service?.totalTimeRequired);
  return (
    <View style={styles.facts}>
      <View style={containerStyles.rowContainer}>
        <DetailsSubSection
          detailLabel={summaryTexts.dateTimeLabel}
          firstRowData={firstTimeRow}
          secondRowData={secondTimeRow}
          showSeparationLine={Boolean(duration)}
          containerStyle={styles.half}
        />
        {duration && (
          <DetailsSubSection
            detailLabel={texts.duration}
            firstRowData={summaryTexts.estimationTimeLabel}
            secondRowData={duration}
            containerStyle={styles.half}
          />
        )}
      </View>
      <LocationSubSection location={location} />
      {!!location?.phone && (
        <View style={styles.help}>
          <Text type="H3">{runningLate.toUpperCase()}</Text>
          <SummaryLink
            text={strings.formatString(summaryTexts.callUs, location.phone)}
            onPress={() => openPhone(location.phone)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The card gives up its own padding so that the touchable header can reach its edges. Header and
 * facts each bring the same 2xl inset instead, which keeps them in line.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  header: {
    ...containerStyles.centerSpacedRowContainer,
    paddingHorizontal: spacing['2xl'],
    paddingVertical: spacing.lg,
  },
  facts: { gap: spacing.xl, paddingHorizontal: spacing['2xl'], paddingBottom: spacing.lg },
  half: { flex: 1 },
  help: { paddingTop: spacing.xl, borderTopWidth: 1, borderColor: Colors.uiColor5 },
});
