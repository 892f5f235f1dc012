import { bookAppointment } from '@/data/requests/booking';
import { useLoading } from '@/data/store/requestStatus';

/** The booking is on its way. No step or code of it can be changed meanwhile. */
export const useIsBooking = () => useLoading(bookAppointment);
