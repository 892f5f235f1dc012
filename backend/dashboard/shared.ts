/*
 * Works out what the home tab and the Visit us tab have in common: open visits, the last paid
 * visit, the favorite salon's card and the products to recommend. Both tabs call these functions,
 * so a change here shows in both.
 */
import { isForSale } from '@/text/forSale';

import type { Account } from '../customers/accounts';
import { isShipped, product } from '../products/catalogue';
import type { Salon } from '../salons/demo';
import type { Call } from '../server/answer';
import { describeVisit, statusOf } from '../visits/records';

const FAVORITES = ['gloss-clear', 'silk-mask', 'brevane', 'vantrix-serum', 'detangling-brush'];

/**
 * Sorts a copy, because sort works in place and would reorder the visits kept in the account.
 */
const visitsByStart = ({ salonFile }: Account) =>
  [...salonFile.visits].sort((one, other) => one.startsAt.getTime() - other.startsAt.getTime());

/** Soonest first. */
export const openVisits = ({ account, world }: Call) =>
  visitsByStart(account)
    .filter((visit) => statusOf(visit) === 'OPEN')
    .map((visit) => describeVisit(visit, account, world).upcoming());

export function lastPaidVisit({ account, world }: Call) {
  // The visits are in ascending order, so the last match is the one that started latest.
  const visit = visitsByStart(account).findLast(({ end }) => end === 'CHARGED');
  if (!visit) return undefined;
  const { appointment, location, addOnTreatments } = describeVisit(visit, account, world).details();
  return { ...appointment, location, service: appointment.service!, addOnTreatments };
}

/** The salon's number at the review service. */
export const reviewIdOf = ({ _id }: { _id: number }) => String(7000 + _id);

export const yourWay = ({ _id, code, thumb }: Salon) => ({ trs: { id: _id, code, thumb } });

/** What she has ordered, newest first, and then what everybody likes. */
export function mustHaves({ orders }: Account) {
  // Relies on orders being newest first. The Set keeps the first of any duplicates, so a favorite
  // that she ordered stays among her orders. Unsold items go before the cut to six, and so cost no
  // place.
  const ordered = orders.flatMap(({ items }) => items.map(({ code }) => code));
  return [...new Set([...ordered, ...FAVORITES])]
    .map(product)
    .filter((item) => isShipped(item) && isForSale({ code: item.code, type: item.product_type }))
    .slice(0, 6)
    .map(({ id, code, name, description, image_url }) => ({
      id: String(id),
      code,
      name,
      description: description ?? '',
      imageUrl: image_url ?? '',
    }));
}
