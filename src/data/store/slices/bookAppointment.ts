import type { BookingAnswer } from '@/data/api/operations/booking';
import type { HeldSlot } from '@/data/requests/booking';
import * as requests from '@/data/requests/booking';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface BookAppointmentState {
  blockedTimeslot: HeldSlot | null;
  recentlyBookedAppointment: BookingAnswer['createOnlineAppointment'] | null;
  proPlusUpsellData: BookingAnswer['proPlusUpsellData'];
}

export const bookAppointment: Slice<BookAppointmentState> = {
  initial: { blockedTimeslot: null, recentlyBookedAppointment: null, proPlusUpsellData: {} },
  signOut: 'keep',
  handlers: [
    on(requests.blockTimeslot.success, (state, hold) => {
      state.blockedTimeslot = hold;
    }),
    on(requests.blockTimeslot.error, (state) => {
      state.blockedTimeslot = null;
    }),
    on(requests.bookAppointment.success, (state, { createOnlineAppointment, proPlusUpsellData }) => {
      state.blockedTimeslot = null;
      state.recentlyBookedAppointment = createOnlineAppointment;
      state.proPlusUpsellData = proPlusUpsellData;
    }),
  ],
};
