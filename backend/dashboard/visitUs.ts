/*
 * Builds the Visit us tab. Signed-in customers get a leading card about their visits, and packages
 * show if there are any; membership, must-haves and the salon card are there for everybody. The
 * leading card is chosen by hero: open visits win over the last paid one, and without either it
 * invites her to explore the salons.
 */
import type { SectionData, TRSDashboardSection } from '@/data/records/dashboard';

import type { Account } from '../customers/accounts';
import { memberships } from '../memberships/tiers';
import { salonsAt } from '../salons/demo';
import type { Call } from '../server/answer';

import { lastPaidVisit, mustHaves, openVisits, reviewIdOf, yourWay } from './shared';

const FLAGSHIP = 'union-square';

export function visitUsSections(call: Call): TRSDashboardSection[] {
  const { account, world, isSignedIn } = call;
  // The flagship stands in only when favoriteSalon is undefined.
  const { favoriteSalon = FLAGSHIP, packages } = account.salonFile;
  // The favorite must be among the salons, since yourWay reads its fields straight away.
  const salon = salonsAt(world.now()).find(({ code }) => code === favoriteSalon)!;
  return [
    ...(isSignedIn ? [{ code: 'closest-appointment' as const, data: hero(call) }] : []),
    ...(packages.length ? [{ code: 'trs-service-packages' as const, data: packages }] : []),
    { code: 'membership', data: membershipOf(account) },
    { code: 'trs-must-haves', data: mustHaves(account) },
    { code: 'trs-your-color-your-way', data: yourWay(salon) },
  ];
}

function hero(call: Call): SectionData<'closest-appointment'> {
  const appointments = openVisits(call);
  if (appointments.length) return { type: 'upcoming-appointments', appointments };

  // Goes with the last visit and with the invitation, but not with open visits, which have
  // returned above.
  const variablePricePromoMsg = call.account.salonFile.priceMessage;
  const last = lastPaidVisit(call);
  if (!last) return { type: 'explore-trss', variablePricePromoMsg, appointment: null };

  const { _id, date, startTime, endTime, location, service, addOnTreatments } = last;
  // Formats in UTC so that the server's own time zone can't shift the day: a date without a time
  // is read as midnight UTC, which in New York is still the evening before.
  const day = (format: Intl.DateTimeFormatOptions) =>
    new Date(date).toLocaleDateString('en-US', { ...format, timeZone: 'UTC' });
  return {
    type: 'last',
    variablePricePromoMsg,
    appointment: {
      id: _id,
      startTime,
      endTime,
      monthShort: day({ month: 'short' }),
      month: day({ month: 'long' }),
      dayOfMonth: day({ day: 'numeric' }),
      trs: {
        id: location._id,
        code: location.code,
        name: location.name,
        address: location.shortAddress,
        thumbUrl: location.thumb ?? '',
        birdeyeId: reviewIdOf(location),
        locationCoordinates: location.coordinates,
      },
      service: { id: service._id, name: service.name, imageUrl: service.image, addOnTreatments },
    },
  };
}

/** Who has none is told the perks of the highest. */
function membershipOf({ subscriptions }: Account): SectionData<'membership'> {
  // Only the two tiers with salon visits count here, so a plus or colorplus member is treated like
  // somebody without a membership. If she has several, the first in the list decides.
  const held = subscriptions.find(
    ({ tier, status }) => (tier === 'pro' || tier === 'proplus') && status !== 'canceled',
  );
  // Perks without a title are left out, since flatMap drops the empty list that replaces them.
  const trsMembershipPerks = memberships[held?.tier ?? 'proplus'].perks.flatMap(({ title }) => title ?? []);
  if (!held) return { trsMembershipType: 'not-a-trs-member', trsMembershipPerks };
  return {
    trsMembershipType: held.tier === 'pro' ? 'plenivo-pro' : 'plenivo-pro-plus',
    trsMembershipId: String(held.id),
    trsMembershipPerks,
  };
}
