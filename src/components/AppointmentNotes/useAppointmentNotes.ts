/*
 * Keeps the typed text apart from the stored notes, sends it on submit and reports the outcome in
 * a toast.
 */
import { useState } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import { updateReservationNotes } from '@/data/requests/appointment';
import { useAction } from '@/data/store/useAction';
import { strings } from '@/text/strings';

/** The notes of a reservation while they are edited, as the properties of an editable `AppointmentNotesSection`. */
export function useAppointmentNotes(reservation?: { _id: number; notes?: string | null } | null) {
  const report = useOutcomeToast();
  const { run, isRunning } = useAction(updateReservationNotes);
  const [typed, setTyped] = useState<string>();
  // An emptied field counts as typed, so "" does not bring the stored notes back. Until the first
  // edit, notes of a reservation that arrives later still show.
  const notes = typed ?? reservation?.notes ?? '';

  async function onSubmit() {
    if (!reservation) return;
    report(
      await run({ reservationId: reservation._id, notes }),
      strings.APPOINTMENT_DETAILS_SCREEN.updateNotesSaved,
    );
  }

  return {
    notes,
    onChangeNotes: setTyped,
    onSubmit,
    isSaving: isRunning,
  };
}
