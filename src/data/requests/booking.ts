/*
 * Holds time slots and books visits. A booking goes out only after the membership cart has been
 * matched with what the review named. If anything on that way fails, the visit is looked for
 * before the failure is reported, since an error doesn't prove that nothing was booked.
 */
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import type { Booking, BookingAnswer, Hold, SlotToHold } from '@/data/api/operations/booking';
import { BookAppointmentService } from '@/data/api/services';
import { findBookedVisit } from '@/data/booking/findBookedVisit';
import type { NamedMembership } from '@/data/booking/membershipCart';
import { forgetMembershipCart, matchMembershipCart } from '@/data/booking/membershipCart';
import { queryCache, renewQueries } from '@/data/queries/queryCache';
import { VISIT_READS } from '@/data/queries/visitReads';
import { dataOf, Refusal, requestAction } from '@/data/store/requestAction';
import { strings } from '@/text/strings';

/** A hold counts for nothing but the slot that it was asked for. */
export interface HeldSlot extends Hold {
  slot: SlotToHold;
}

const texts = strings.REVIEW_STEP_VIEW;

const hold = dataOf(BookAppointmentService.blockTimeslot, z.object({ key: z.string() }));
const book = dataOf(
  BookAppointmentService.bookAppointment,
  z.object({ createOnlineAppointment: z.object({}) }),
);

/**
 * The slot is kept beside the answer, so that a hold can be told from one for another slot.
 */
export const blockTimeslot = requestAction(
  'BOOK_APPOINTMENT_BLOCK_TIMESLOT',
  async (slot: SlotToHold): Promise<HeldSlot> => ({ ...(await hold(slot)), slot }),
);

interface ReviewedBooking extends Booking {
  /** What the review has named: it is bought, and nothing else. */
  membership: NamedMembership;
}

/**
 * `membership` stays out of the request. A cart that can't be matched and one that differs are
 * refused with different texts, and `bookAppointment` tells them apart by the text.
 */
async function send({ membership, ...booking }: ReviewedBooking) {
  const isAsReviewed = await matchMembershipCart(membership).catch(() => {
    throw new Refusal(texts.notSent);
  });
  if (!isAsReviewed) throw new Refusal(texts.changed);
  return book(booking);
}

export const bookAppointment = requestAction(
  'BOOK_APPOINTMENT',
  async (booking: ReviewedBooking, { getState }) => {
    // Taken before sending, so that visits already known then aren't mistaken for the new one.
    const before = getState();
    const answer = await send(booking).catch(async (error): Promise<BookingAnswer> => {
      const { locationId, date, timeSlot, appointmentId: otherId } = booking;
      // After a change of session, the visits found would no longer answer for this booking.
      if (getState().session.sessionNumber !== before.session.sessionNumber) throw error;
      const visit = await findBookedVisit({ locationId, date, time: timeSlot.time, otherId }, before);
      if (visit) return { createOnlineAppointment: visit, proPlusUpsellData: {} };
      // Awaited, so the totals have been asked for again by the time the refusal shows.
      if (error.message === texts.changed) await renewQueries(operations.booking.calculateTotals);
      throw error;
    });
    forgetMembershipCart();
    // Dropped, so that the next booking never shows the taken time, not even for a moment.
    queryCache.removeQueries({ queryKey: [operations.booking.getBookingDaysInfo.path] });
    renewQueries(...VISIT_READS);
    return answer;
  },
  { leavingWaits: true },
);
