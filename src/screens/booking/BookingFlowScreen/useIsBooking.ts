import { useSelector } from 'react-redux';

import { bookAppointment } from '@/data/requests/booking';
import type { RootState } from '@/data/store/state';

/** The booking is on its way. Nothing may leave the review meanwhile, or its success would go unseen. */
export const isBookingSelector = ({ statusReducer }: RootState) =>
  statusReducer[bookAppointment.requestName]?.status === 'LOADING';

export const useIsBooking = () => useSelector(isBookingSelector);
