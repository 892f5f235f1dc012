import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';

import type { ListedSalon, SalonsByRegion, ServerSalon } from '@/data/records/salon';
import type { RootState } from '@/data/store/state';

type LocationFilter = (salon: ListedSalon) => boolean;

/** If only for the days after its opening. Lists of nothing but such salons don't tell. */
export const takesBookings = ({ isMiniBar, active = true }: Pick<ServerSalon, 'isMiniBar' | 'active'>) =>
  !isMiniBar && active;

export const LOCATION_FILTER = {
  /** Takes bookings now. */
  BOOKING: (salon) => takesBookings(salon) && salon.hasOpened,
  PREBOOKING: takesBookings,
} satisfies Record<string, LocationFilter>;

export interface SalonSection {
  /** The region's name. */
  title: string;
  data: ListedSalon[];
}

export const tressarysSelector = (state: RootState) => state.tressary.tressarys;
export const preferredLocationSelector = (state: RootState) => state.tressary.preferredLocation;

const byName = (one: string, other: string) => one.localeCompare(other, 'en');

/** Without distances, which need the device's position, everything keeps the back end's order. */
const byDistance = (one?: ListedSalon, other?: ListedSalon) =>
  parseFloat(one?.distance ?? '') - parseFloat(other?.distance ?? '') || 0;

const alphabetical: Order = {
  salons: (one, other) => byName(one.neighborhood ?? '', other.neighborhood ?? ''),
  regions: (one, other) => byName(one.title, other.title),
};
const nearestFirst: Order = {
  salons: byDistance,
  regions: ({ data: [one] }, { data: [other] }) => byDistance(one, other),
};

interface Order {
  salons: (one: ListedSalon, other: ListedSalon) => number;
  regions: (one: SalonSection, other: SalonSection) => number;
}

function sectionsOf(tressarys: SalonsByRegion, order: Order, filter?: LocationFilter): SalonSection[] {
  return Object.entries(tressarys)
    .map(([title, salons]) => ({
      title,
      data: (filter ? salons.filter(filter) : [...salons]).sort(order.salons),
    }))
    .filter(({ data }) => data.length > 0)
    .sort(order.regions);
}

/** Each answer brings new records; only new content makes a new list. */
const createSalonSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { equalityCheck: (one, other) => replaceEqualDeep(one, other) === one },
});

const sectionsSelector = (order: Order) =>
  createSalonSelector(
    [tressarysSelector, (_: RootState, filter?: LocationFilter) => filter],
    (tressarys, filter) => sectionsOf(tressarys, order, filter),
  );

/** The salon lists, by region. */
export const alphabeticallyOrderedTressarysSelector = sectionsSelector(alphabetical);
export const distanceOrderedTressarysSelector = sectionsSelector(nearestFirst);
