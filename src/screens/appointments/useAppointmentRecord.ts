import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import type { AppointmentDetailsRecord } from '@/data/records/appointment';
import { getAppointmentById } from '@/data/requests/appointment';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';

/**
 * Loads an appointment. The store has room for one only, and a late answer or a screen that is leaving may put another
 * or none there: the last record of this appointment stays, and no other is ever given.
 */
export function useAppointmentRecord(appointmentId: number | undefined) {
  const request = useOwnRequest(
    useMemo(() => (appointmentId ? getAppointmentById({ appointmentId }) : undefined), [appointmentId]),
  );
  const stored = useSelector((state: RootState) => state.appointment.appointment);
  const [kept, setKept] = useState<AppointmentDetailsRecord>();
  const record = [stored, kept].find((one) => one && one.appointment?._id === appointmentId);
  if (record !== kept) setKept(record);
  return { record, request };
}
