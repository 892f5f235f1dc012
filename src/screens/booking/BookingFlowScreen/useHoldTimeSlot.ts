import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { blockTimeslot } from '@/data/requests/booking';
import { useAppDispatch } from '@/data/store/hooks';
import { toCalDate } from '@/text/dates';

/** Asks the salon to keep the chosen time. Nobody waits for the answer: a booking can go without a hold. */
export function useHoldTimeSlot() {
  const dispatch = useAppDispatch();
  return () => {
    const { trsId, serviceId, selectedDate, selectedTimeSlot } = useBookingFlow.getState();
    if (trsId === null || serviceId === null || !selectedTimeSlot) return;
    const { resourceId, time, splitResourceId } = selectedTimeSlot;
    dispatch(
      blockTimeslot({
        locationId: trsId,
        resourceId,
        serviceId,
        date: toCalDate(selectedDate),
        time,
        splitResourceId,
      }),
    );
  };
}
