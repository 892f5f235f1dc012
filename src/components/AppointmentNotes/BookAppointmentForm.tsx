/*
 * Puts the notes field above a button whose words tell what a press will do: confirm a booking,
 * confirm a new time, or save the notes alone. Text and saving state belong to the caller, and the
 * form keeps no copy of them.
 */
import { Button } from '@/components/Button';
import { testIds } from '@/components/testIds';
import { strings } from '@/text/strings';

import { NotesInput } from './NotesInput';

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
  // Both groups have the same keys, so one lookup serves either case. The button's hint comes from
  // this group even when its title is the one for saving notes.
  const group = reschedule ? strings.RESCHEDULE_APPOINTMENT : strings.BOOK_APPOINTMENT;
  const title = postConfirmationUpdate ? texts.applyNotes : group.REVIEW_SCREEN.confirmAppointmentButton;

  return (
    <>
      <NotesInput notes={notes} onChangeNotes={onChangeNotes} />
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
