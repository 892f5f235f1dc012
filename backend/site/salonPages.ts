/*
 * Turns the salon records into pages: the list of bookable salons, directions to one of them, and
 * the question for a review. Each takes the time from its caller, because the records are made for
 * a given moment.
 */
import { isBookable, salonsAt } from '../salons/demo';

import type { Page } from './template';

export const salonsPage = (now: Date): Page => ({
  title: 'Our salons',
  picture: 'banner/salon',
  lead: 'Color only, by people who do nothing else.',
  cards: salonsAt(now)
    .filter(isBookable)
    .map(({ code, neighborhood, shortAddress }) => ({
      title: neighborhood,
      text: shortAddress,
      picture: `salon/${code}`,
    })),
  actions: [{ label: 'Book a visit', href: '/tressary/booking' }],
});

/** Where a browser, which has no map application, is sent for directions. */
export function mapPage({ q = '', ll = '' }: Record<string, string>, now: Date): Page {
  // Only the exact name finds a salon. Without one the page still stands, with the words asked for
  // as its title and no address or picture.
  const salon = salonsAt(now).find(({ name }) => name === q);
  return {
    title: q || 'Directions',
    lead: salon && `${salon.shortAddress}, ${salon.state} ${salon.zip}`,
    picture: salon && `salon/${salon.code}`,
    sections: [
      ...(ll ? [['Position', ll] as const] : []),
      ...(salon?.openingHoursString ? [['Open', salon.openingHoursString] as const] : []),
    ],
  };
}

/** The key holds the salon's code. */
export function reviewPage(key: string, now: Date): Page {
  // The key is longer than the code, so the first salon whose code occurs anywhere in it is taken.
  const salon = salonsAt(now).find(({ code }) => key.includes(code));
  return {
    title: `How was ${salon?.name ?? 'your visit'}?`,
    lead: 'Your review helps others to find their salon.',
    picture: salon && `salon/${salon.code}`,
    actions: [5, 4, 3, 2, 1].map((stars) => ({
      label: '★'.repeat(stars),
      sends: { rating: String(stars) },
      isQuiet: true,
    })),
  };
}
