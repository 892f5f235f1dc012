import { operations } from '@/data/api/operations';
import type { Booking, Hold, SlotToHold } from '@/data/api/operations/booking';
import { BookAppointmentService } from '@/data/api/services';
import { forgetMembershipCart } from '@/data/booking/membershipCart';
import { queryCache, renewQueries } from '@/data/queries/queryCache';
import { VISIT_READS } from '@/data/queries/visitReads';
import { requestAction } from '@/data/store/requestAction';

/** A hold counts for nothing but the slot that it was asked for. */
export interface HeldSlot extends Hold {
  slot: SlotToHold;
}

export const blockTimeslot = requestAction(
  'BOOK_APPOINTMENT_BLOCK_TIMESLOT',
  async (slot: SlotToHold): Promise<HeldSlot> => ({
    ...(await BookAppointmentService.blockTimeslot(slot)).data,
    slot,
  }),
);
export const bookAppointment = requestAction('BOOK_APPOINTMENT', async (booking: Booking) => {
  const { data } = await BookAppointmentService.bookAppointment(booking);
  forgetMembershipCart();
  // Dropped, so that the next booking never shows the taken time, not even for a moment.
  queryCache.removeQueries({ queryKey: [operations.booking.getBookingDaysInfo.path] });
  renewQueries(...VISIT_READS);
  return data;
});
