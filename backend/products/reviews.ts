/*
 * Calculates a product's reviews and sums them up. Nothing is stored or random: product id and
 * position select from fixed lists, so the same arguments give the same reviews each time.
 * summaryOf takes such a list and counts its answers against the same lists of possible values.
 */
import type { Review } from '@/data/records/review';

/** What reviewers wrote: stars, title, comment. Products take their reviews from here in turn. */
const TEXTS: [number, string, string][] = [
  [
    5,
    'Like fresh from the salon',
    'Even color from root to tip, and my grays are gone. It took me less than an hour.',
  ],
  [
    5,
    'So much softer',
    'My hair feels better than before I started. My sister asked where I had it done, and didn&#39;t believe me when I said &quot;in my own bathroom&quot;. I followed the leaflet step by step: roots first, then lengths &amp; ends, and the conditioner for a full five minutes. Four weeks on it is still as soft as on the first day, and I haven&rsquo;t missed the salon chair once.',
  ],
  [4, 'Very happy', 'Lovely result. I needed a second pair of gloves, otherwise everything was in the box.'],
  [5, 'Finally my shade', 'After years of guessing in the drugstore, this one simply matches.'],
  [
    3,
    'Good, with a little patience',
    'A bit darker than I expected in the first days, then it settled into a nice tone.',
  ],
  [5, 'No smell at all', 'I was afraid of the ammonia smell. There is none, and my scalp did not itch.'],
  [
    4,
    'Shiny and natural',
    'People notice that I look rested, not that I colored my hair. Exactly what I wanted.',
  ],
  [2, 'Faded too soon for me', 'Beautiful on day one, but I wash daily and it was pale after three weeks.'],
  [
    5,
    'My <i>third</i> order, <a href="https://elsewhere.example">see my blog</a>',
    'Auto-delivery arrives right when my roots do.',
  ],
  [
    4,
    'Great help from the chat',
    'A colorist answered my question about lengths while I was already in the bathroom.',
  ],
  [5, 'Covers everything', 'Stubborn grays at the temples are history.'],
  [
    1,
    'Not for me',
    'The tone turned out warmer than on the picture. Support changed it without fuss, though.',
  ],
];
/**
 * Compared with the titles in TEXTS, as is WITH_PHOTOS, so a title has to change in both places.
 * The review with this one lacks hair_type and gray_amount.
 */
const WITHOUT_HAIR_DATA = 'Very happy';
const WITH_PHOTOS = 'Like fresh from the salon';
const PHOTOS = ['tone', 'swatch'].map((kind) => ({ url: `/site/pictures/${kind}/5n.svg` }));
const NAMES = [
  'Marianne',
  'Dolores',
  'Yuki',
  'Beth',
  'Ingrid',
  'Keisha',
  'Paulina',
  'Ruth',
  'Samira',
  'Joanne',
];
const HAIR_TYPES = ['Fine', 'Medium', 'Coarse', 'Curly'];
const GRAY_AMOUNTS = ['no_gray', 'less_than_50', 'more_than_50', 'all'];
const AGE_RANGES = ['25-34', '35-44', '45-54', '55-64', '65+'];

/**
 * Date.UTC counts months from 0, so 10 is November. The first review has this time and each
 * further one is nine days older.
 */
const NEWEST = Date.UTC(2025, 10, 20, 12);
const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * Wraps around the end of the list. The list must not be empty and place not negative, because %
 * keeps the sign.
 */
const pick = <Item>(list: Item[], place: number) => list[place % list.length]!;
/** The same every time, and yet without a pattern. */
const scattered = (place: number) => Math.imul(place, 2_654_435_761) >>> 12;

/** The reviews of a product, newest first. */
export const reviewsOf = (productId: number, count: number): Review[] =>
  Array.from({ length: count }, (_, index) => {
    // Product 102 starts where 101 has its second review, so neighbors show the same texts shifted
    // by one.
    const place = productId + index;
    // The unsigned shift in scattered keeps this from going negative, as pick needs. Hair type and
    // gray amount then read different bits of it.
    const dice = scattered(place);
    // 5 has no factor in common with the 12 texts, so 12 reviews in a row use each text once. The
    // 24 of a color kit use each twice: 96 stars, an average of 4.
    const [rating, title, comment] = pick(TEXTS, place * 5);
    return {
      id: productId * 1000 + index,
      product_id: productId,
      rating,
      title,
      comment,
      name: pick(NAMES, place * 3),
      ...(title !== WITHOUT_HAIR_DATA && {
        hair_type: pick(HAIR_TYPES, dice >>> 3),
        gray_amount: pick(GRAY_AMOUNTS, dice >>> 5),
      }),
      age_range: pick(AGE_RANGES, dice >>> 7),
      review_date: new Date(NEWEST - index * 9 * DAY_MS).toISOString(),
      sponsored: index % 11 === 7,
      invoice_id: index % 8 === 5 ? null : 70_000 + place,
      images: title === WITH_PHOTOS ? PHOTOS : [],
    };
  });

/** In the order of the answers, which the app's filters keep. */
const countBy = (reviews: Review[], field: keyof Review, answers: (string | number)[]) =>
  Object.fromEntries(
    answers
      .map((answer) => [answer, reviews.filter((review) => review[field] === answer).length] as const)
      .filter(([, count]) => count),
  );

/**
 * Without reviews the average is 0 rather than NaN, and the counts are empty objects, since
 * countBy drops answers that nobody gave.
 */
export function summaryOf(reviews: Review[]) {
  const sum = reviews.reduce((total, { rating }) => total + rating, 0);
  return {
    count: reviews.length,
    average: reviews.length ? Math.round((sum / reviews.length) * 10) / 10 : 0,
    rating: countBy(reviews, 'rating', [1, 2, 3, 4, 5]),
    hair_type: countBy(reviews, 'hair_type', HAIR_TYPES),
    gray_amount: countBy(reviews, 'gray_amount', GRAY_AMOUNTS),
    age_range: countBy(reviews, 'age_range', AGE_RANGES),
  };
}
