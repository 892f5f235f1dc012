/*
 * Builds the home tab as an ordered list of sections, each a code with its data. homeSections
 * writes down a page with every section that could apply, and the helpers answer false, undefined
 * or an empty list where a section has nothing to say to this customer. inOrder then drops those
 * and turns the rest into the list. Signed-out visitors get a short page before any visits or
 * orders are looked at.
 */
import type { DashboardSection, SectionData } from '@/data/records/dashboard';

import type { Account } from '../customers/accounts';
import type { Tier } from '../memberships/tiers';
import { bestShade } from '../quiz/demo';
import type { GeoPoint } from '../salons/demo';
import { byDistance, isBookable, salonsAt } from '../salons/demo';
import { DAY } from '../salons/salonTime';
import { asService, bookingServices } from '../salons/services';
import type { Call } from '../server/answer';

import { BUNDLES, HELP, SUGGESTED, TUTORIALS, UPSELLS } from './editorial';
import { REWARD } from './rewards';
import { lastPaidVisit, mustHaves, openVisits, reviewIdOf, yourWay } from './shared';
import { upcomingShipments } from './shipments';

/** Roots show again by then. */
const REFRESH_AFTER_DAYS = 21;

/**
 * The satisfies clause demands a banner for each Tier and still keeps the literal values for the
 * section's type.
 */
const BANNERS = {
  plus: 'plenivo-plus',
  pro: 'plenivo-pro',
  proplus: 'plenivo-pro-plus',
  colorplus: 'plenivo-color-plus',
} as const satisfies Record<Tier, string>;

/** Each section with its data, where there is any. */
type Page = { [Code in DashboardSection['code']]?: SectionData<Code> | false };

/**
 * Object.entries returns these keys in the order they were first set, so the order in which a page
 * is written is the order of the answer. Only the data itself is tested: an object stays even if a
 * list inside it is empty.
 */
const inOrder = (page: Page) =>
  Object.entries(page)
    .filter(([, data]) => data && !(Array.isArray(data) && !data.length))
    .map(([code, data]) => ({ code, data }) as DashboardSection);

export function homeSections(call: Call, position: GeoPoint) {
  const { account, world, isSignedIn } = call;
  const { profile, salonFile, orders } = account;
  const salons = salonsAt(world.now());
  // Filters before cutting, so that salons which can't be booked take none of the four places.
  const near = { tressarys: byDistance(salons.filter(isBookable), position).slice(0, 4) };
  const forEverybody: Page = { 'shop-bundles': BUNDLES, 'virtual-try-on': true };
  const help: Page = { 'how-to': TUTORIALS, 'contact-us': HELP };

  const quiz: Page = { quiz: !profile.isQuizComplete };
  if (!isSignedIn) return inOrder({ ...quiz, login: true, ...forEverybody, 'near-trss': near, ...help });

  // Looked up among all salons, bookable or not. With a favorite the page shows
  // your-color-your-way, and without one the salons nearby.
  const favorite = salons.find(({ code }) => code === salonFile.favoriteSalon);
  const last = lastPaidVisit(call);
  // Setting a key again keeps its first place, so the second quiz below moves nothing for a
  // newcomer. With orders, the quiz first appears after the refresh reminder. Once the quiz is
  // complete its value is false, and it drops out in either place.
  return inOrder({
    // A newcomer starts with the quiz; others are reminded further down.
    ...(!orders.length && quiz),
    'loyalty-section': orders.length > 0 && {
      ...REWARD,
      balanceCredit: account.credits,
      currentSpend: account.rewardSpend,
    },
    'membership-banner': membershipsOf(account),
    'upcoming-appointments': openVisits(call),
    'upcoming-shipments': upcomingShipments(account),
    'membership-upsell': upsellFor(account),
    'ready-for-refresh': last && refreshAfter(last, world.now()),
    ...quiz,
    xsell: profile.isQuizComplete && SUGGESTED,
    'your-color-your-way': favorite && yourWay(favorite),
    'near-trss': !favorite && near,
    'must-haves': orders.length > 0 && mustHaves(account),
    ...forEverybody,
    ...help,
    'trs-review': salonFile.isAskedForReview &&
      last && {
        trsBirdeyeId: reviewIdOf(last.location),
        trsCode: last.location.code,
        serviceName: last.service.name,
        serviceImageUrl: last.service.image,
      },
  });
}

const running = ({ subscriptions }: Account) => subscriptions.filter(({ status }) => status !== 'canceled');

/** Auto-deliveries share one banner, which names the subscription when there is only one. */
function membershipsOf(account: Account): SectionData<'membership-banner'> {
  // An auto-delivery is a subscription without a tier. One of them passes on its id; two give a
  // single premier banner with no id.
  const deliveries = running(account).filter(({ tier }) => !tier);
  const membershipId = deliveries.length === 1 ? deliveries[0]!.id : undefined;
  return [
    ...running(account).flatMap(({ tier, id }) =>
      tier ? { membershipType: BANNERS[tier], membershipId: id } : [],
    ),
    ...(deliveries.length ? [{ membershipType: 'premier' as const, membershipId }] : []),
  ];
}

/** One step up from what she has. */
function upsellFor(account: Account) {
  // Holds undefined for each auto-delivery. The checks run from the highest tier down: plus
  // together with pro leads to Pro+, plus or colorplus alone to Pro, and a list of only undefined,
  // which has a length but no tier, to Plus.
  const tiers = running(account).map(({ tier }) => tier);
  if (tiers.includes('proplus')) return false;
  if (tiers.includes('pro')) return UPSELLS.proPlus;
  if (tiers.some(Boolean)) return UPSELLS.pro;
  if (tiers.length) return UPSELLS.plus;
  const { isQuizComplete, quizAnswers } = account.profile;
  const bestMatchProductCode = isQuizComplete ? bestShade(quizAnswers.answers ?? {}) : undefined;
  return { ...UPSELLS.premier, bestMatchProductCode };
}

function refreshAfter(
  { startsAt, location, addOnTreatments }: NonNullable<ReturnType<typeof lastPaidVisit>>,
  now: Date,
): Page['ready-for-refresh'] {
  // Whole days, rounded down: 20 days and 23 hours count as 20 and give false, and the section
  // shows from 21 on.
  const daysSinceLastAppointment = Math.floor((now.getTime() - Date.parse(startsAt)) / DAY);
  if (daysSinceLastAppointment < REFRESH_AFTER_DAYS) return false;
  // An entry with variants is offered as one service under the code of its last variant, with all
  // their codes in variantCodes. It needs at least one variant for that.
  const servicesOffered = bookingServices.map((entry) =>
    'services' in entry
      ? {
          name: entry.name,
          code: entry.services.at(-1)!.code,
          description: entry.description,
          image: entry.imageUrl,
          variantCodes: entry.services.map(({ code }) => code),
        }
      : asService(entry),
  );
  const { _id, code, name, shortAddress } = location;
  return {
    trs: { _id, code, name, shortAddress, servicesOffered },
    daysSinceLastAppointment,
    addOnTreatments,
  };
}
