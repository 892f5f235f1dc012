/*
 * Checks that a hold's key is given out for the slot it was made for, and withheld as soon as one
 * of the tested parts of the booking differs.
 */
import type { Booking, SlotToHold } from '@/data/api/operations/booking';

import { holdKeyFor } from './booking';

const slot: SlotToHold = {
  locationId: 11,
  serviceId: '101',
  date: '20270305',
  time: '10:00 am',
  resourceId: 7,
};
/**
 * Service and day are numbers here but strings in the slot, so the first row passes only if both
 * sides are compared as text.
 */
const booking = {
  locationId: 11,
  serviceId: 101,
  date: 20270305,
  timeSlot: { time: '10:00 am', resourceId: 7 },
} as Booking;

it.each<[string, Partial<Booking>, string]>([
  ['the held slot', {}, 'key'],
  ['another salon', { locationId: 12 }, ''],
  ['another service', { serviceId: 102 }, ''],
  ['another day', { date: 20270306 }, ''],
  ['another time', { timeSlot: { ...booking.timeSlot, time: '10:30 am' } }, ''],
])('sends the right key for %s', (_, changes, key) => {
  expect(holdKeyFor({ key: 'key', slot }, { ...booking, ...changes })).toBe(key);
});
