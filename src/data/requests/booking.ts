import type { Hold, SlotToHold } from '@/data/api/operations/booking';
import { BookAppointmentService } from '@/data/api/services';
import { dataOf, requestAction } from '@/data/store/requestAction';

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
export const bookAppointment = requestAction(
  'BOOK_APPOINTMENT',
  dataOf(BookAppointmentService.bookAppointment),
);
