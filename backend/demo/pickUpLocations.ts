/*
 * Offers a single demo shop for pick-up, with seven days of opening hours in which day 0 is closed
 * and has an empty list.
 */
import type { PickUpLocation } from '@/data/records/shop';

const OPEN = [{ startTime: '9:00 am', endTime: '7:00 pm' }];
const hours = Array.from({ length: 7 }, (_, weekday) => ({
  weekday,
  open: weekday > 0,
  hours: weekday > 0 ? OPEN : [],
}));

export const pickUpLocations: PickUpLocation[] = [
  {
    _id: 11,
    name: 'Union Square',
    address1: '28 E 17th St',
    city: 'New York',
    zip: '10003',
    distance: 0.8,
    enableBOPIS: true,
    inStock: true,
    hours,
  },
];
