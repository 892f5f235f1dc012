import type { Booking } from '@/data/api/operations/booking';
import { BookAppointmentService } from '@/data/api/services';

import { storeOf } from '../../../tests/localStore';

import { bookAppointment } from './booking';
import { getTressaryInitialData } from './salon';

const at = (time: string, date = 20261223) =>
  ({ locationId: 11, serviceId: 103, date, timeSlot: { time } }) as Booking;

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-20T13:00:00Z'), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

it.each([
  { visit: 'an unknown one at that time', asked: at('1:00 pm'), status: 'SUCCESS' },
  { visit: 'one at another time', asked: at('3:00 pm'), status: 'ERROR' },
  { visit: 'one on another day', asked: at('1:00 pm', 20261229), status: 'ERROR' },
  { visit: 'one at another salon', asked: { ...at('1:00 pm'), locationId: 12 }, status: 'ERROR' },
  { visit: 'one that she knew of', asked: at('1:00 pm'), isKnown: true, status: 'ERROR' },
  { visit: 'the one that she is changing', asked: at('1:00 pm'), isChanged: true, status: 'ERROR' },
])(
  'a failed booking ends in $status when her visit is $visit',
  async ({ asked, isKnown, isChanged, status }) => {
    const { store, world } = await storeOf('new');
    const { _id } = (await BookAppointmentService.bookAppointment(at('1:00 pm'))).data
      .createOnlineAppointment;
    if (isKnown) await store.dispatch(getTressaryInitialData());

    world.interferences.push({ path: '/bookAppointment', query: [], timesLeft: 1, status: 502 });
    const outcome = await store.dispatch(
      bookAppointment({ ...asked, appointmentId: isChanged ? _id : null }),
    );
    expect(outcome.status).toBe(status);
    expect(store.getState().bookAppointment.recentlyBookedAppointment?._id).toBe(
      status === 'SUCCESS' ? _id : undefined,
    );
  },
);
