import { operations } from '@/data/api/operations';
import { AppointmentService, TressaryService } from '@/data/api/services';
import { renewQueries } from '@/data/queries/queryCache';
import type { RootState } from '@/data/store/state';

interface WantedVisit {
  locationId: number | string;
  /** yyyyMMdd */
  date: number;
  time: string;
  /** The visit that it replaces or follows. */
  otherId?: number | null;
}

/**
 * After a booking has failed: the visit, if it was booked all the same. An answer can get lost on its way back, and a
 * second try is then refused because she herself has the time. Visits that she was known to have don't count.
 */
export async function findBookedVisit({ locationId, date, time, otherId }: WantedVisit, state: RootState) {
  const known = [otherId, ...state.appointment.upcoming.map(({ _id }) => _id)];
  try {
    const { appointments = [] } = (await TressaryService.getTressaryInitialData()).data;
    for (const { _id, locationId: salonId } of appointments) {
      if (known.includes(_id) || salonId !== Number(locationId)) continue;
      const { data: visit } = await AppointmentService.getSimpleAppointmentById({ appointmentId: _id });
      if (visit.dateValue === date && visit.startTime === time) return visit;
    }
  } catch {
    // Nobody knows, so the home tab must not go on saying that there is none.
    renewQueries(operations.dashboard.getDashboardSections);
  }
  return undefined;
}
