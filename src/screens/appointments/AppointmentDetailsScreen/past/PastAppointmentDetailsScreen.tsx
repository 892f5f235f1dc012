/*
 * Shows a past visit as photos, a receipt and a button to book it again. It keeps no state: the
 * receipt gets the whole record, while the photos get only the id and load themselves.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { testIds } from '@/components/testIds';
import { PAST_APPOINTMENT_DETAILS_SCREEN as id } from '@/navigation/routes';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { strings } from '@/text/strings';

import { VisitReceipt } from '../../VisitReceipt';
import { sameVisitAs } from '../../visitFacts';
import type { AppointmentViewProps } from '../view';
import { viewStyles } from '../view';

import { BackiesPhotos } from './BackiesPhotos';

const texts = strings.APPOINTMENT_DETAILS_SCREEN;

export function PastAppointmentDetailsScreen({ appointment: record }: AppointmentViewProps) {
  // Rebooking passes on what sameVisitAs takes from the record. Unlike ManageAppointment, it puts
  // no reschedule or edit id into the booking flow first.
  const { goToDateLocation } = useRebookAppointment();
  return (
    <View testID={id} accessibilityLabel={id}>
      <BackiesPhotos appointmentId={record.appointment._id} />
      <View style={viewStyles.sections}>
        <VisitReceipt record={record} />
        <Button
          large
          title={texts.rebookAppointmentButton}
          accessibilityLabel={texts.rebookAppointmentButton}
          accessibilityHint={texts.rebookAppointmentHint}
          testID={testIds.PAST_APPOINTMENT_DETAILS_SCREEN.rebookButton}
          onPress={() => goToDateLocation(sameVisitAs(record))}
        />
      </View>
    </View>
  );
}
