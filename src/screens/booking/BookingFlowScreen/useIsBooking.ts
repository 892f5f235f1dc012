import { bookAppointment } from '@/data/requests/booking';
import { useLoading } from '@/data/store/requestStatus';

/** The booking is on its way. Nothing may leave the review meanwhile, or its success would go unseen. */
export const useIsBooking = () => useLoading(bookAppointment);
