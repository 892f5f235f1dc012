import { useState } from 'react';

import { useShowToast } from '@/components/Toast';
import { updateReservationNotes } from '@/data/requests/appointment';
import { useAction } from '@/data/store/useAction';
import { strings } from '@/text/strings';

/** The notes of a reservation while they are edited, as the properties of an editable `AppointmentNotesSection`. */
export function useAppointmentNotes(reservation?: { _id: number; notes?: string | null } | null) {
  const { showToast } = useShowToast();
  const { run, isRunning } = useAction(updateReservationNotes);
  const [typed, setTyped] = useState<string>();
  const notes = typed ?? reservation?.notes ?? '';

  async function onSubmit() {
    if (!reservation) return;
    const { status, error } = await run({ reservationId: reservation._id, notes });
    if (status === 'SUCCESS') showToast({ message: strings.APPOINTMENT_DETAILS_SCREEN.updateNotesSaved });
    if (status === 'ERROR') showToast({ type: 'ERROR', message: error || strings.COMMON.error });
  }

  return {
    notes,
    // The field reports its text once as it appears: that is no edit, and saved notes may still arrive.
    onChangeNotes: (text: string) => text !== notes && setTyped(text),
    onSubmit,
    isSaving: isRunning,
  };
}
