import type { GeoLocation } from '@/data/records/salon';
import type { Region } from '@/platform/map/types';

const MAP_DELTA = { latitudeDelta: 0.5072692990605674, longitudeDelta: 0.5795651358284033 };

export const regionAround = ({ lat, long }: GeoLocation, widening = 1): Region => ({
  latitude: lat,
  longitude: long,
  latitudeDelta: MAP_DELTA.latitudeDelta * widening,
  longitudeDelta: MAP_DELTA.longitudeDelta * widening,
});

/** What the map shows while the cards stand at an offset. After the last salon it glides to the first. */
export function regionAt(offset: number, places: GeoLocation[]) {
  if (!places.length) return undefined;
  const held = Math.min(Math.max(offset, 0), places.length);
  const from = places[Math.floor(held) % places.length]!;
  const to = places[Math.ceil(held) % places.length]!;
  const [north, east] = [to.lat - from.lat, to.long - from.long];
  const part = held % 1;
  // Between far salons the map steps back: the way from New York to Florida would show nothing but open sea.
  const degreesFromSalon = Math.hypot(north, east) * Math.min(part, 1 - part);
  const widening = Math.max(1, (1.5 * degreesFromSalon) / MAP_DELTA.longitudeDelta);
  return regionAround({ lat: from.lat + north * part, long: from.long + east * part }, widening);
}

/** How far a card is the current one: 1 at its resting place, 0 from one card away. */
export function prominenceAt(offset: number, index: number, count: number) {
  'worklet';
  if (count < 2) return 1;
  const distance = Math.abs(offset - index);
  return Math.max(0, 1 - Math.min(distance, Math.abs(count - distance)));
}
