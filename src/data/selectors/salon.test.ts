/*
 * Checks how salons are grouped by region, filtered and ordered, by name or by distance. The
 * selectors run on a minimal state that has only the salon branch, and their sections are
 * flattened to short strings for comparison. The last test is about identity, not content: equal
 * data must give back the very same list.
 */
import type { ListedSalon } from '@/data/records/salon';
import type { RootState } from '@/data/store/state';

import {
  alphabeticallyOrderedTressarysSelector,
  distanceOrderedTressarysSelector,
  LOCATION_FILTER,
} from './salon';

/**
 * By default a salon is open and takes bookings, so each record names only what sets it apart.
 */
const salon = (neighborhood: string, distance?: string, special: Partial<ListedSalon> = {}) =>
  ({ neighborhood, distance, isMiniBar: false, active: true, hasOpened: true, ...special }) as ListedSalon;

const stateWith = (tressarys: Record<string, ListedSalon[]>) => ({ tressary: { tressarys } }) as RootState;
const read = (sections: { title: string; data: ListedSalon[] }[]) =>
  sections.map(({ title, data }) => `${title}: ${data.map((one) => one.neighborhood).join(', ')}`);

/**
 * The values are chosen to expose plain text sorting, which would put '10.5' before '9.2', '100'
 * before '30', and 'Élan' after 'elm'.
 */
const regions = {
  Ohio: [salon('Zoar', '10.5'), salon('Élan', '9.2'), salon('elm', '30')],
  Maine: [salon('Mini', '1', { isMiniBar: true }), salon('Soon', '2', { hasOpened: false })],
  Iowa: [salon('Shut', '3', { active: false }), salon('Ames', '100')],
};

// Filtering comes before the regions are ordered: by distance Iowa leads Ohio thanks to Shut at 3,
// but for a booking only Ames at 100 is left, so Ohio with 9.2 moves ahead. Maine drops out as
// none of its salons qualifies.
it.each([
  [
    'by name',
    alphabeticallyOrderedTressarysSelector,
    undefined,
    ['Iowa: Ames, Shut', 'Maine: Mini, Soon', 'Ohio: Élan, elm, Zoar'],
  ],
  [
    'by distance',
    distanceOrderedTressarysSelector,
    undefined,
    ['Maine: Mini, Soon', 'Iowa: Shut, Ames', 'Ohio: Élan, Zoar, elm'],
  ],
  [
    'for a booking',
    distanceOrderedTressarysSelector,
    LOCATION_FILTER.BOOKING,
    ['Ohio: Élan, Zoar, elm', 'Iowa: Ames'],
  ],
  [
    'ahead of an opening',
    alphabeticallyOrderedTressarysSelector,
    LOCATION_FILTER.PREBOOKING,
    ['Iowa: Ames', 'Maine: Soon', 'Ohio: Élan, elm, Zoar'],
  ],
])('lists the salons %s', (_, selector, filter, expected) => {
  expect(read(selector(stateWith(regions), filter))).toEqual(expected);
});

it("keeps the back end's order without distances, and leaves an empty region out", () => {
  const tressarys = { B: [salon('z'), salon('a')], Empty: [], A: [salon('m')] };
  expect(read(distanceOrderedTressarysSelector(stateWith(tressarys)))).toEqual(['B: z, a', 'A: m']);
});

// The clone shares no object with the original, so toBe holds only if the selector compares by
// content.
it('gives the same list for new records with the same content', () => {
  const first = alphabeticallyOrderedTressarysSelector(stateWith(regions));
  expect(alphabeticallyOrderedTressarysSelector(stateWith(structuredClone(regions)))).toBe(first);
});
