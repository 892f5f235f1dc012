import type { ZodType } from 'zod';

import { CalDate } from './booking';
import { Coordinates, TimeSlot, Tressary } from './salon';
import { BookingFlowService, isTRSService, isTRSServicesGroup } from './salonService';

const field = (record: { shape: Record<string, ZodType> }, name: string) => record.shape[name]!;

it.each<[string, ZodType, unknown, unknown]>([
  ['a day', CalDate, 20240229, new Date(2024, 1, 29)],
  ['a position in numbers', Coordinates, { lat: 40.71, lon: -74.0 }, { lat: '40.71', lon: '-74' }],
  ['a time in digits', field(TimeSlot, 'time'), 930, '930'],
  ['a distance as text', field(Tressary, 'distance'), '3.5', 3.5],
  ['no distance yet', field(Tressary, 'distance'), null, 0],
])('reads %s', (_, record, sent, expected) => {
  expect(record.parse(sent)).toEqual(expected);
});

it('takes a day that does not exist for an invalid date', () => {
  expect(CalDate.parse(20241301).getTime()).toBeNaN();
});

it.each<[string, ZodType, unknown]>([
  ['a day as text', CalDate, '20240229'],
  ['a missing distance', field(Tressary, 'distance'), undefined],
])('refuses %s', (_, record, sent) => {
  expect(record.safeParse(sent).success).toBe(false);
});

describe('an entry of the service list', () => {
  const texts = { code: 'c', name: 'n', description: 'd', imageUrl: 'i' };
  const addon = { ...texts, id: 2, displayName: 'n', price: 5, requiredTimeInMinutes: 10 };
  const service = { ...addon, id: 1, addons: [addon], isSheerflare: false };

  it.each([
    ['service', { ...service, services: [null] }, [true, false]],
    ['group', { ...texts, services: [service] }, [false, true]],
    ['service with half an add-on', { ...service, addons: [{ ...addon, price: undefined }] }, [false, false]],
  ])('%s', (_, entry, kinds) => {
    expect([isTRSService(entry), isTRSServicesGroup(entry)]).toEqual(kinds);
    expect(BookingFlowService.safeParse(entry).success).toBe(kinds.includes(true));
  });
});
