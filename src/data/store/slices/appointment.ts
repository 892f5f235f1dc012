import type { BackiesPhotos } from '@/data/api/operations/appointment';
import type { AppointmentDetailsRecord } from '@/data/records/appointment';
import type { ShopProduct } from '@/data/records/shop';
import * as requests from '@/data/requests/appointment';
import { getTressaryInitialData } from '@/data/requests/salon';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface AppointmentSlice {
  /** The one that is open. */
  appointment?: AppointmentDetailsRecord;
  recommendations: ShopProduct[];
  backiesPhotos: BackiesPhotos;
  /** In the order of their start. */
  upcoming: { _id: number; startAt: Date | string }[];
  /** How often `upcoming` was emptied, so that whoever needs it knows to ask again. */
  upcomingResets: number;
  /** Whose toast was closed. */
  noToastApptIds: number[];
}

const initial: AppointmentSlice = {
  appointment: undefined,
  recommendations: [],
  backiesPhotos: {},
  upcoming: [],
  upcomingResets: 0,
  noToastApptIds: [],
};

export const appointment: Slice<AppointmentSlice> = {
  initial,
  signOut: 'reset',
  handlers: [
    on(
      [requests.getAppointmentById.success, requests.setAppointmentUseCredits.success],
      (state, details: AppointmentDetailsRecord) => {
        state.appointment = details;
      },
    ),
    on(requests.getRecommendedForYou.success, (state, products) => {
      state.recommendations = products;
    }),
    on(requests.getBackiesPhotos.success, (state, photos) => {
      state.backiesPhotos = photos;
    }),
    on(getTressaryInitialData.success, (state, { appointments }) => {
      state.upcoming = appointments ?? [];
    }),
    on(requests.appointmentReset, ({ noToastApptIds, upcomingResets }) => ({
      ...initial,
      noToastApptIds,
      upcomingResets: upcomingResets + 1,
    })),
    on(requests.upcomingAppointmentReset, (state) => {
      state.upcoming = [];
      state.upcomingResets += 1;
      state.noToastApptIds = [];
    }),
    on(requests.setNoToastAppointments, ({ noToastApptIds }, id) => {
      if (!noToastApptIds.includes(id)) noToastApptIds.push(id);
    }),
  ],
};
