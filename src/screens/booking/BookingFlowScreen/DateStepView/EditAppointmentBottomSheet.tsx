/*
 * Asks for confirmation before an edit moves an appointment to another day. The new choice is read
 * from the shared booking flow and its service is fetched, while the old appointment comes in
 * complete as a prop. Visibility belongs to useContinueFromDate, so this sheet only reports the
 * answer through onContinue or onDismiss.
 */
import { StyleSheet } from 'react-native';

import { BottomSheet, SheetScrollView } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { useBookingChoices } from '@/data/booking/useBookingChoices';
import { useBookingFlowService } from '@/data/queries/booking';
import type { Reservation } from '@/data/records/appointment';
import { onSalonClock } from '@/text/dates';
import { strings } from '@/text/strings';

import { CurrentAppointmentCard } from '../CurrentAppointmentCard';

const texts = strings.EDIT_APPOINTMENT;

interface EditAppointmentBottomSheetProps {
  /**
   * Undefined when no appointment is being edited or it hasn't been found yet. The sheet then
   * draws nothing, whatever isVisible says.
   */
  edited: Reservation | undefined;
  isVisible: boolean;
  /**
   * Called by the Cancel button as well as by the sheet's own dismissal, so both leave the flow on
   * the date step.
   */
  onDismiss: () => void;
  onContinue: () => void;
}

/** Shows the new choice above the appointment that it would cancel. */
export function EditAppointmentBottomSheet({
  edited,
  isVisible,
  onDismiss,
  onContinue,
}: EditAppointmentBottomSheetProps) {
  const { trsId, serviceId, selectedDate, selectedTimeSlot } = useBookingChoices(
    'trsId',
    'serviceId',
    'selectedDate',
    'selectedTimeSlot',
  );
  const { bookingFlowService: service, isBookingFlowServiceLoading } = useBookingFlowService(
    trsId,
    serviceId,
  );
  // Stands after the hooks on purpose: React needs the same hooks in the same order on each
  // render, also when edited appears later.
  if (!edited) return null;

  // Only the new card gets a loading flag, since the reservation already carries its own service.
  // The old start goes through onSalonClock with the same two values that useContinueFromDate
  // compares, so the day shown here is the day that caused the question.
  return (
    <BottomSheet anchor="large" title={texts.modalTitle} isVisible={isVisible} onDismiss={onDismiss}>
      <SheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text type="P3_SLH" textAlign="center" color={Colors.textColor3}>
          {texts.modalSubtitle}
        </Text>
        <CurrentAppointmentCard
          serviceName={service?.name}
          serviceDescription={service?.description}
          serviceImage={service?.imageUrl}
          startDate={selectedDate}
          startTime={selectedTimeSlot?.time}
          badgeLabel={strings.COMMON.new}
          isLoading={isBookingFlowServiceLoading}
        />
        <CurrentAppointmentCard
          grayOutView
          serviceName={edited.service?.name}
          serviceDescription={edited.service?.description}
          serviceImage={edited.service?.image}
          startDate={onSalonClock(edited.startsAt, edited.startTime)}
          startTime={edited.startTime}
          badgeLabel={strings.COMMON.previous}
        />
        <Button large title={texts.continueButton} onPress={onContinue} />
        <Button large secondary title={strings.CANCEL} onPress={onDismiss} />
      </SheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: spacing.lg, gap: spacing.xl } });
