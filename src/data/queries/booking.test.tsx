import { waitFor } from '@testing-library/react-native';

import { findService, getFirstService } from '@/data/booking/services';
import { BookedFollowUp } from '@/data/records/booking';

import { bookingServices } from '../../../backend/salons/services';
import { storeOf } from '../../../tests/localStore';
import { renderScreenHook } from '../../../tests/renderScreen';

import { useAvailabilityForLocation } from './booking';

jest.mock('@/platform/location');

it.each([
  { what: 'a service in a group', id: 112, found: { name: 'Full Highlights', isSheerflare: true } },
  {
    what: 'a variant, with what it takes from its service',
    id: 102,
    found: { code: 'tss_roots_gloss', pvProPlusAddon: { price: 75 } },
  },
])('finds $what', ({ id, found }) => expect(findService(bookingServices, id)).toMatchObject(found));

it('takes no treatment for a service', () => expect(findService(bookingServices, 203)).toBeUndefined());

it('books a package with the first of its services that the salon offers', () => {
  expect(getFirstService(bookingServices, ['gone', 'tss_partial', 'tss_gloss'])?.id).toBe(111);
  expect(getFirstService(bookingServices, ['gone'])).toBeUndefined();
});

it.each([
  { answer: 'OK', read: {} },
  {
    answer: {
      originalAppointment: 7,
      nextAppointment: { date: 20270114, startTime: 2, trs: { name: 'Union Square', phone: null } },
    },
    read: { nextAppointment: { date: new Date(2027, 0, 14), trs: { name: 'Union Square' } } },
  },
])('reads what there is of a booked follow-up', ({ answer, read }) =>
  expect(BookedFollowUp.parse(answer)).toEqual(read),
);

it('tells on which weekdays a salon is open', async () => {
  const { store } = await storeOf('new');
  const { result } = renderScreenHook(
    () => useAvailabilityForLocation({ locationId: 11, serviceId: 101, date: '20270305' }),
    { store },
  );
  await waitFor(() => expect(result.current.availableWeekDays).toEqual([0, 2, 3, 4, 5, 6]));
});
