/*
 * Shows a coming visit with its details, an estimated payment, notes that can be edited and the
 * cancellation policy. The record is turned into props by shared helpers, and feature flags decide
 * whether the appointment can be managed from here.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppointmentNotesSection, useAppointmentNotes } from '@/components/AppointmentNotes';
import { DetailsSection } from '@/components/AppointmentSummary';
import { Card } from '@/components/Card';
import { PaymentDetailsSection } from '@/components/PaymentDetails';
import { VqMessage } from '@/components/VqMessage';
import { spacing } from '@/components/tokens';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { UPCOMING_APPOINTMENT_DETAILS_SCREEN as id } from '@/navigation/routes';
import { cancellationPolicy } from '@/text/appointmentTexts';
import { nextAppointmentDateFormatter, pastAppointmentDateFormatter } from '@/text/dates';

import { costOf, summaryOf } from '../../visitFacts';
import type { AppointmentViewProps } from '../view';
import { viewStyles } from '../view';

import { ManageAppointment } from './ManageAppointment';
import { canManage } from './manageRules';

export function UpcomingAppointmentDetailsScreen({ appointment: record }: AppointmentViewProps) {
  const { appointment, addOnTreatments } = record;
  const { startsAt, service, title } = appointment;
  // Its selectedDate also feeds the title: if the first formatter gives an empty result, the
  // second one makes the title from that date alone.
  const summary = summaryOf(record);
  // Works as a switch between two things: either ManageAppointment is mounted and adds its header
  // button, or the details section shows its update label.
  const isManageable = canManage(useSelector(featureFlagsSelector));
  // The hook's result is spread whole into the notes section, so its keys have to match that
  // component's props.
  const notes = useAppointmentNotes(appointment);

  return (
    <View testID={id} accessibilityLabel={id} style={viewStyles.sections}>
      <DetailsSection
        {...summary}
        title={
          nextAppointmentDateFormatter(startsAt, undefined, summary.selectedDate) ||
          pastAppointmentDateFormatter(summary.selectedDate)
        }
        addOnTreatments={addOnTreatments}
        customerName={title}
        showPhone
        showUpdateLabel={!isManageable}
      />
      <PaymentDetailsSection
        {...costOf(record)}
        addOnTreatments={addOnTreatments}
        isEstimated
        hideCreditsCard
        showNoChargeText
      />
      <Card noShadow style={styles.notes}>
        <AppointmentNotesSection editable postConfirmationUpdate {...notes} />
        <VqMessage text={cancellationPolicy(service)} />
      </Card>
      {isManageable && <ManageAppointment appointment={record} />}
    </View>
  );
}

/**
 * Sets the policy message apart from the notes, as both share one card.
 */
const styles = StyleSheet.create({ notes: { gap: spacing['2xl'] } });
