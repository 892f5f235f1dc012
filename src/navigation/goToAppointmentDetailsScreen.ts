import { go } from './go';
import { APPOINTMENT_DETAILS_SCREEN } from './routes';

/** Opens an appointment inside its own stacks, from anywhere. */
export const goToAppointmentDetailsScreen = (appointmentId: number) =>
  go(APPOINTMENT_DETAILS_SCREEN, { appointmentId });
