import type { Tressary } from '@/data/records/salon';
import { takesBookings } from '@/data/selectors/salon';

const milesTo = ({ distance }: Pick<Tressary, 'distance'>) => {
  const miles = parseFloat(String(distance));
  return Number.isNaN(miles) ? Number.MAX_VALUE : miles;
};

/** The other salons of a region that take bookings, nearest first. Distances come as texts, or not at all. */
export const nearbySalons = <
  Salon extends Pick<Tressary, 'id' | 'regionId' | 'distance' | 'isMiniBar' | 'active'>,
>(
  salons: Salon[],
  regionId: number,
  trsId: number,
) =>
  salons
    .filter((salon) => salon.regionId === regionId && salon.id !== trsId && takesBookings(salon))
    .sort((one, other) => milesTo(one) - milesTo(other));
