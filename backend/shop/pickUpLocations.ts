/*
 * Lists the salons where a bag can be picked up, marking the chosen one. Stock is not counted: one
 * salon never has any, and a single line that salons don't sell puts all of them out of stock.
 */
import type { PickUpLocation } from '@/data/records/shop';

import { byDistance, CITY_CENTER, isBookable, salonsAt } from '../salons/demo';

import type { BagContent, BagEntry } from './demoBags';

const WORKDAY = { open: true, hours: [{ startTime: '9:00 am', endTime: '7:00 pm' }] };
const CLOSED = { open: false, hours: [] };
/**
 * Weekday 0 is falsy and so the closed day; 1 to 6 are workdays.
 */
const hours = Array.from({ length: 7 }, (_, weekday) => ({ weekday, ...(weekday ? WORKDAY : CLOSED) }));

const OUT_OF_STOCK = 'upper-west-side';
/**
 * Exclusive: a salon at exactly 60 is left out.
 */
const FARTHEST_MILES = 60;

export const isSoldInSalons = ({ code }: Pick<BagEntry, 'code'>) => code !== 'corvanta';

/** The salons around the middle of the city that hand out orders, and whether they have all that a bag holds. */
export const pickUpLocations = ({ lines, pickUpAt }: BagContent, now: Date): PickUpLocation[] =>
  byDistance(salonsAt(now).filter(isBookable), CITY_CENTER)
    .map(({ _id, name, address1, city, zip, distance, code }) => ({
      _id,
      name,
      address1,
      city,
      zip,
      distance: Number(distance),
      enableBOPIS: true,
      inStock: code !== OUT_OF_STOCK && lines.every(isSoldInSalons),
      selected: _id === pickUpAt,
      hours,
    }))
    .filter(({ distance }) => distance < FARTHEST_MILES);
