/*
 * Takes SVG icons from packages or local files and turns them into pictures of one fixed colour.
 * The source is cut down to its inner shapes, then placed and scaled in a group, either alone in a
 * square or on a small payment card. Icons are read from disk when they are drawn, not when the
 * module loads.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { picture } from './drawing';
import { lettering } from './lettering';

const { resolve } = createRequire(__filename);

/** The shapes of an icon of `@phosphor-icons/core` or `simple-icons`, or of our own in the same manner. */
const shapes = (file: string) => {
  // A path that starts with a dot is read from the working directory; anything else is looked up
  // as a file of an installed package.
  const svg = readFileSync(file.startsWith('.') ? file : resolve(file), 'utf8');
  const [, box] = svg.match(/viewBox="([^"]+)"/)!;
  // The title goes, so that the icon's name doesn't end up in the picture, and then the outer svg
  // tag.
  const inner = svg.replace(/<title>.*?<\/title>/, '').match(/<svg[^>]*>([\s\S]*)<\/svg>/)![1]!;
  // An icon made of lines keeps its stroke settings on the svg tag, which is cut away, so they are
  // saved for the new group. For filled icons this is undefined.
  const paint = svg.match(/<svg[^>]*(fill="none" stroke="currentColor"[^>]*)>/)?.[1];
  return { box: box!.split(' ').map(Number), inner, paint };
};

/** One icon in one colour, fitted into a square. */
export function icon(file: string, size: number, colour: string) {
  return picture(size, size, iconAt(file, 0, 0, size, colour));
}

/**
 * Scales by the width of the view box: one of "0 0 24 24" at size 48 is drawn at 2. The origin of
 * the box isn't subtracted, so it should begin at 0 0.
 */
export function iconAt(file: string, x: number, y: number, size: number, colour: string) {
  const { box, inner, paint } = shapes(file);
  const attributes = paint ? paint.replaceAll('currentColor', colour) : `fill="${colour}"`;
  return `<g transform="translate(${x} ${y}) scale(${size / box[2]!})" ${attributes}>${inner.replaceAll('currentColor', colour)}</g>`;
}

/** A way to pay, on a small card, 46 × 46. */
const payment = (mark: string) =>
  picture(46, 46, `<rect x="1" y="8" width="44" height="30" rx="4" fill="#fff" stroke="#e0e0e0"/>${mark}`);

/**
 * The middle of the card is 23, 23, so a mark of size 20 starts at 13 and ends at 33.
 */
const brandCard = (name: string, size: number, colour: string) =>
  payment(iconAt(`simple-icons/icons/${name}.svg`, 23 - size / 2, 23 - size / 2, size, colour));

/**
 * Functions, so that a mark's file is opened when that mark is drawn.
 */
export const payments = {
  afterpay: () => brandCard('afterpay', 20, '#000000'),
  afterpayNoBackground: () => icon('simple-icons/icons/afterpay.svg', 46, '#000000'),
  amazon: () =>
    payment(lettering('AMAZON', 23, 20, { height: 6, colour: '#232f3e', weight: 1.7, spacing: 2.2 })),
  amex: () => brandCard('americanexpress', 26, '#2e77bc'),
  card: () => payment(iconAt('@phosphor-icons/core/regular/credit-card.svg', 11, 11, 24, '#58456d')),
  discover: () => brandCard('discover', 36, '#e55c20'),
  jcb: () => brandCard('jcb', 24, '#0b4ea2'),
  // The third shape is the lens where the two circles overlap, from 16.1 to 29.9.
  mastercard: () =>
    payment(
      '<circle cx="18" cy="23" r="8.5" fill="#eb001b"/><circle cx="28" cy="23" r="8.5" fill="#f79e1b"/><path d="M23 16.1a8.5 8.5 0 0 1 0 13.8 8.5 8.5 0 0 1 0-13.8Z" fill="#ff5f00"/>',
    ),
  paypal: () => brandCard('paypal', 20, '#002991'),
  visa: () => brandCard('visa', 34, '#1a1f71'),
};

/** A courier's name, 110 × 12. */
export const doorDash = picture(
  110,
  12,
  lettering('DOORDASH', 55, 1.2, { height: 9.6, colour: 'currentColor', weight: 2, spacing: 4.6 }),
);
