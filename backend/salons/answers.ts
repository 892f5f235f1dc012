/*
 * Answers the app's salon requests from the demo salons and the customer's account. Salon lists
 * start from salonsAt at the world's time, since whether a salon has opened depends on it, and are
 * then filtered, sorted by distance or grouped by region. A chosen salon is kept in
 * account.salonFile, where /getSelectedTressary finds it again.
 */
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import { addProduct, visitOf } from '../visits/answers';
import { describeVisit, statusOf } from '../visits/records';

import { asTressary, byDistance, CITY_CENTER, isBookable, regions, salonsAt } from './demo';
import type { GeoPoint, Salon } from './demo';

export function positionIn({ lat, lon }: Record<string, unknown>): GeoPoint | undefined {
  const point = { lat: Number(lat), lon: Number(lon) };
  // The sum is finite only if both numbers are, so one check covers the two. Missing, empty or
  // unreadable coordinates give undefined, and each caller picks its own fallback.
  return lat && lon && Number.isFinite(point.lat + point.lon) ? point : undefined;
}

const NEARBY_MILES = 60;

/**
 * Keeps the order of the regions and, within each, that of the salons passed in. A region without
 * salons stays, with an empty list.
 */
const inRegions = <Entry extends Salon>(salons: Entry[]) =>
  regions.map(({ _id, name }) => ({ name, salons: salons.filter(({ region_id }) => region_id === _id) }));

export const salonAnswers: AnswersOf<'salon'> = {
  '/getTressarys': ({ world, sent }) => {
    const position = positionIn(sent);
    const salons = salonsAt(world.now());
    // Without a position the salons keep the order of their table and carry no distance.
    const listed = inRegions(position ? byDistance(salons, position) : salons);
    return Object.fromEntries(listed.map((region) => [region.name, region.salons]));
  },
  '/getClosestTressarys': ({ world, sent }) => ({
    tressarys: byDistance(salonsAt(world.now()).filter(isBookable), positionIn(sent) ?? CITY_CENTER).filter(
      ({ distance }) => Number(distance) <= NEARBY_MILES,
    ),
  }),
  '/getSelectedTressary': ({ world, account }) => ({
    selectedTRS: byDistance(salonsAt(world.now()), CITY_CENTER).find(
      ({ code }) => code === account.salonFile.favoriteSalon,
    ),
  }),
  '/setSelectedTressary': ({ world, account, sent: { trsCode } }) => {
    // Looks through all salons, not just the bookable ones, so a mini salon can be a favorite. An
    // unknown code is refused before the write and leaves the old favorite in place.
    if (!salonsAt(world.now()).some(({ code }) => code === trsCode)) {
      throw new ApiError(404, 'NOT_FOUND', 'There is no such Tressary');
    }
    account.salonFile.favoriteSalon = trsCode;
  },
  '/askColoristToAddProduct': ({ account, sent }) =>
    addProduct(visitOf(account, sent.appointmentId), sent.productId),
  '/addToWaitlist': ({ sent: { email, zip } }) => {
    if (!email || !zip) throw new ApiError(400, 'BAD_REQUEST', 'Please tell us your e-mail and zip code');
  },
  '/getTressaryInitialData': ({ world, account }) => ({
    widget: {},
    appointments: account.salonFile.visits
      .filter((visit) => statusOf(visit) === 'OPEN')
      .sort((one, other) => one.startsAt.getTime() - other.startsAt.getTime())
      .map((visit) => ({ ...describeVisit(visit, account, world).upcoming(), _id: visit.id })),
  }),
  '/getTRSRegions': ({ world, sent }) => {
    const near = byDistance(salonsAt(world.now()).filter(isBookable), positionIn(sent) ?? CITY_CENTER);
    const listed = inRegions(near)
      .filter(({ salons }) => salons.length)
      .map(({ name, salons }) => ({ name, trss: salons.map(asTressary) }));
    // As near is sorted, its first entry is the closest bookable salon, and only the region that
    // holds it passes. With no bookable salon, both lists are empty.
    const closest = listed.filter(({ trss }) => trss.some(({ _id }) => _id === near[0]?._id));
    return { 'Closest to you': closest, 'All regions': listed };
  },
  '/getTRSAvailableServicePackages': ({ account }) => account.salonFile.packages,
  '/setUserDidReviewTRS': ({ account }) => {
    account.salonFile.isAskedForReview = false;
    return { success: true };
  },
};
