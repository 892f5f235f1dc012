import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

export interface BookAppointmentFormProps {
  notes: string;
  onChangeNotes: (notes: string) => void;
  onSubmit: () => void;
  isSaving?: boolean;
  /** The appointment stands already, and the button saves nothing but the notes. */
  postConfirmationUpdate?: boolean;
  reschedule?: boolean;
  showButton?: boolean;
}

const MAX_NOTES_LENGTH = 100;

const texts = strings.BOOK_APPOINTMENT.REVIEW_SCREEN;

export function BookAppointmentForm({
  notes,
  onChangeNotes,
  onSubmit,
  isSaving = false,
  postConfirmationUpdate = false,
  reschedule = false,
  showButton = true,
}: BookAppointmentFormProps) {
  const [isActive, setIsActive] = useState(false);
  const group = reschedule ? strings.RESCHEDULE_APPOINTMENT : strings.BOOK_APPOINTMENT;
  const title = postConfirmationUpdate ? texts.applyNotes : group.REVIEW_SCREEN.confirmAppointmentButton;

  return (
    <>
      <Input
        multiline
        label={texts.appointmentNotesPlaceholder}
        value={notes}
        onChangeText={onChangeNotes}
        maxLength={MAX_NOTES_LENGTH}
        returnKeyType="done"
        displayError={false}
        active={isActive}
        onFocus={() => setIsActive(true)}
        onBlur={() => setIsActive(false)}
        style={styles.field}
        labelStyle={styles.label}
      />
      {showButton && (
        <Button
          large
          title={title}
          loading={isSaving}
          onPress={onSubmit}
          accessibilityLabel={title}
          accessibilityHint={group.confirmHint}
          testID={testIds.BOOK_APPOINTMENT_REVIEW_SCREEN.confirmAppointmentButton}
        />
      )}
    </>
  );
}

// Narrower margins than a field's own, or the long label would be cut inside a card.
const styles = StyleSheet.create({
  field: { height: 112, paddingHorizontal: spacing.sm, textAlignVertical: 'top' },
  label: { left: spacing.sm + 1, right: spacing['4xs'] },
});
