/*
 * Draws illustrations as SVG text, with a function for a picture and the podcast covers gathered
 * in one object. Backgrounds, people, products, icons and lettering are made as strings and joined
 * inside picture(), which takes the width and height first. Later markup lies over earlier markup,
 * so the order of the pieces decides what covers what. Clip paths and gradients are found by id,
 * so the ids within one picture have to differ. The code here keeps no changing state, so the
 * functions can be called in any order.
 */
import { ribbon } from './banners';
import type { Point } from './drawing';
import { chance, inset, linear, mix, picture } from './drawing';
import { lock } from './hair';
import { iconAt } from './icons';
import { lettering } from './lettering';
import type { Look } from './portrait';
import { figure, portrait } from './portrait';
import { productAlone } from './products';
import { hairColour } from './shades';

/**
 * Used for the default dress, lines, lettering and the darker half of the heart, so a change here
 * shows in several pictures.
 */
const PLUM = '#53284f';

/**
 * The gradient runs from the top left corner to the bottom right one. Its id is fixed, so use this
 * once in a picture.
 */
const fill = (width: number, height: number, from: string, to: string) =>
  `${linear('fill', [0, 0], [width, height], [0, from], [1, to])}<rect width="${width}" height="${height}" fill="url(#fill)"/>`;

/**
 * Draws a figure on a 400 × 500 sheet and places it at the given width. The look is spread last,
 * so what a caller leaves out comes from these defaults: model() changes the hair alone and keeps
 * the long style, the plum dress and seed 6.
 */
const person = (look: Partial<Look>, x: number, y: number, width: number) =>
  inset(
    picture(
      400,
      500,
      figure({
        skin: '#f0c9b0',
        hair: hairColour('6RC'),
        style: 'long',
        dress: PLUM,
        fine: 2,
        seed: 6,
        ...look,
      }),
    ),
    x,
    y,
    width,
  );

/** One face, two colours, 343 × 200. */
export function tryOnCover() {
  // Both halves draw the same figure at the same place with the same seed, then clip it to 172
  // units from x. Only the hair differs, so the two parts of the face meet at 172; moving the
  // figure in one half would break it there.
  const half = (id: string, x: number, shade: string) =>
    `<clipPath id="${id}"><rect x="${x}" width="172" height="200"/></clipPath><g clip-path="url(#${id})">${person({ hair: hairColour(shade), seed: 6 }, 52, -22, 236)}</g>`;
  return picture(
    343,
    200,
    `${fill(343, 200, '#f0dfe6', '#cdb3cc')}${half('before', 0, '3N')}${half('after', 172, '6RC')}
    <path d="M172 0V200" stroke="#fff" stroke-width="2.5"/><circle cx="172" cy="42" r="13" fill="#fff"/>
    <path d="M168 37 163.5 42 168 47M176 37 180.5 42 176 47" fill="none" stroke="${PLUM}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
}

/** A tall picture beside a list, 120 × 320. */
export const model = () =>
  picture(
    120,
    320,
    `${fill(120, 320, '#f3e3e2', '#d9bccb')}${person({ hair: hairColour('5NN') }, -72, -14, 340)}`,
  );

/** Colouring the roots, 343 × 180. */
export const tutorial = () =>
  picture(
    343,
    180,
    `${fill(343, 180, '#f6ebe4', '#dfc4cd')}${person({ hair: hairColour('5NN'), style: 'bun', dress: '#f4ece4', seed: 9 }, 8, -6, 190)}
    ${inset(productAlone('tools', 'bowl'), 176, 14, 168)}`,
  );

/** All that a root touch-up takes, 327 × 240. */
export const rootKit = () =>
  picture(
    327,
    240,
    `${inset(productAlone('extra_tube', 'tube'), -26, 66, 150)}${inset(productAlone('color_kit', 'dark-brown').replace('</svg>', `${lettering('BREVANE', 115, 182, { height: 8, colour: PLUM })}</svg>`), 44, 0, 226)}
    ${inset(productAlone('tools', 'bowl'), 170, 84, 156)}`,
  );

/** A heart of two strands, in 200 × 180. */
const heart = (shade: string) => {
  // One set of points serves both halves: the left keeps x as it is and the right turns it into
  // 200 - x, so 84 becomes 116. Moving a point therefore changes both sides alike and keeps the
  // outline symmetrical about x 100.
  const side = (id: string, flip: (x: number) => number, colour: string) => {
    const line = (points: readonly Point[]) => points.map(([x, y]): Point => [flip(x), y]);
    return lock({
      id,
      left: line([
        [103, 62],
        [84, 26],
        [44, 14],
        [12, 46],
        [22, 96],
        [64, 138],
        [101, 170],
      ]),
      right: line([
        [101, 88],
        [80, 52],
        [52, 42],
        [37, 62],
        [46, 92],
        [76, 122],
        [103, 164],
      ]),
      colour,
      count: 260,
      width: 0.9,
      bundles: 5,
      seed: 4,
      shine: [0.14, 0.6],
    });
  };
  // For "6RC" the colour of level 6 is mixed with 0.46 of the R colour and then 0.17 of the C
  // colour, because the second letter counts half.
  const colour = hairColour(shade);
  // The left half reaches x 103 and the right one 97, so they overlap in the middle. The left is
  // drawn second and covers the join, while a quarter of plum darkens the strand behind it.
  return side('right', (x) => 200 - x, mix(colour, PLUM, 0.25)) + side('left', (x) => x, colour);
};

/**
 * The star reaches 10 units from its centre before scaling, so size 1.2 makes it reach 12. Moving
 * comes before scaling in the transform, which keeps x and y in the picture's own units.
 */
const sparks = (colour: string, ...places: readonly (readonly [x: number, y: number, size: number])[]) =>
  places
    .map(
      ([x, y, size]) =>
        `<path transform="translate(${x} ${y}) scale(${size})" d="M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10Z" fill="${colour}"/>`,
    )
    .join('');

export const thankYou = () =>
  picture(
    240,
    200,
    `<g transform="translate(20 12)">${heart('6RC')}</g>${sparks('#c9a063', [26, 44, 0.9], [214, 36, 1.2], [222, 128, 0.7], [34, 146, 0.6])}`,
  );

/** The order is on its way, 343 × 220. */
export const orderPlaced = () =>
  picture(
    343,
    220,
    `${linear('hill', [40, 0], [300, 220], [0, '#f6e4e6'], [1, '#d9c3d8'])}<path d="M24 206C2 96 78 14 172 14S341 96 319 206Z" fill="url(#hill)"/>
    ${inset(productAlone('set', '6RC'), 66, 6, 206)}
    ${sparks('#c9a063', [52, 70, 1], [296, 54, 1.3], [316, 120, 0.7], [30, 130, 0.7])}
    <circle cx="262" cy="176" r="25" fill="#fff"/><circle cx="262" cy="176" r="21" fill="#911885"/>${iconAt('@phosphor-icons/core/bold/check-bold.svg', 250, 164, 24, '#ffffff')}`,
  );

/**
 * The clip is on the outer group, so shifting or scaling the portrait inside leaves the circle
 * where it is.
 */
export const founder = () =>
  picture(
    400,
    400,
    `<clipPath id="disc"><circle cx="200" cy="200" r="200"/></clipPath><g clip-path="url(#disc)"><g transform="translate(-22 -26) scale(1.06)">${portrait({ skin: '#eec3a4', hair: hairColour('4N'), style: 'bob', dress: '#2f2a3a', backdrop: '#e6cfc8', seed: 12, fine: 2 })}</g></g>`,
  );

/** Those who answer a customer's questions, 196 × 96. */
export function colorists() {
  // The figure is 1.96 radii wide and centred on the circle, with its top level with the circle's
  // top. For x 98 and radius 45 it starts at 53.9 and is 88.2 wide. The white disc behind is 3
  // units larger and shows as a rim.
  const face = (id: string, x: number, radius: number, backdrop: string, look: Partial<Look>) => `
    <clipPath id="${id}"><circle cx="${x}" cy="48" r="${radius}"/></clipPath>
    <circle cx="${x}" cy="48" r="${radius + 3}" fill="#fff"/><circle cx="${x}" cy="48" r="${radius}" fill="${backdrop}"/>
    <g clip-path="url(#${id})">${person(look, x - radius * 0.98, 48 - radius, radius * 1.96)}</g>`;
  // The middle face comes last so that its rim cuts into both neighbours: it spans 50 to 146,
  // while the left circle ends at 78 and the right one begins at 118.
  return picture(
    196,
    96,
    `${face('left', 42, 36, '#d9c3d8', { skin: '#a9714e', hair: hairColour('2N'), style: 'curls', dress: '#d3a04c', seed: 5 })}
    ${face('right', 154, 36, '#e8d3b8', { skin: '#f3d3be', hair: hairColour('9N'), style: 'bob', dress: '#8c3b56', seed: 4 })}
    ${face('middle', 98, 45, '#e7b9bd', { style: 'bun', hair: hairColour('3N'), dress: '#f4ece4', seed: 9 })}`,
  );
}

/**
 * The path holds two strokes: one unbroken line for the writing, and the underline that starts at
 * "M26 53".
 */
export const signature = () =>
  picture(
    160,
    60,
    `<path d="M10 16C16 30 18 42 21 46C27 34 33 18 44 12C36 26 32 40 36 42C41 44 46 32 49 30C50 34 47 42 51 42C56 42 58 32 62 30C64 34 60 42 65 42C72 41 80 20 80 12C80 6 74 10 73 22C72 34 73 43 78 42C83 41 84 32 90 30C86 31 84 42 90 42C96 42 97 31 91 30C96 34 102 32 105 30C106 34 103 42 107 42C112 40 113 31 118 30C113 30 111 42 117 42C122 41 123 33 124 30C123 36 122 43 128 41C136 38 144 32 152 30M26 53C60 48 100 48 138 51" fill="none" stroke="${PLUM}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/** A ring of hair around a promise, 100 × 100. */
export function moneyBack() {
  const ring = (radius: number) =>
    Array.from({ length: 13 }, (_, step): Point => {
      // The 13 points run from -1.2 to 5.25 radians. That sweep of 6.45 is a little more than a
      // full turn of about 6.28, so the strand's ends overlap and leave no gap. Both edges use the
      // same angles, which keeps their points in pairs.
      const turn = -1.2 + (step / 12) * 6.45;
      return [50 + Math.cos(turn) * radius, 50 + Math.sin(turn) * radius];
    });
  return picture(
    100,
    100,
    `${lock({ id: 'ring', left: ring(48), right: ring(37), colour: '#a23a8f', count: 130, width: 0.6, bundles: 4, shine: [0.2, 0.75], detail: 25 })}
    ${lettering('100%', 50, 38, { height: 13, colour: PLUM, weight: 1.2, spacing: 2.4 })}${lettering('LOVE IT', 50, 57, { height: 5.5, colour: PLUM, weight: 1.1 })}`,
  );
}

/** Where a product's picture will be, 200 × 200. */
export const bottlePlaceholder = () =>
  picture(
    200,
    200,
    `<rect width="200" height="200" fill="#f5f0ef"/><g fill="none" stroke="#cfc3c8" stroke-width="3" stroke-linejoin="round" stroke-linecap="round"><path d="M88 46H112V66H88ZM88 66C76 70 70 78 70 92V148A8 8 0 0 0 78 156H122A8 8 0 0 0 130 148V92C130 78 124 70 112 66M70 100H130M70 134H130"/><path d="M84 122C90 108 100 128 106 114S114 112 116 112"/></g>`,
  );

/**
 * The icon is 90 wide and starts at 55, which leaves 55 on the other side and centres it.
 */
export const servicePlaceholder = () =>
  picture(
    200,
    200,
    `<rect width="200" height="200" fill="#f5f0ef"/>${iconAt('@phosphor-icons/core/light/scissors-light.svg', 55, 55, 90, '#cfc3c8')}`,
  );

/** A part of town with a salon in it, 327 × 200. */
export function salonMap() {
  const random = chance(11);
  // Makes 8 columns and 5 rows with gaps of 8 for streets; block 13 is column 5, row 1, at x 250,
  // y 22. The grid runs past the card on all sides because it is later turned by 12 degrees.
  const blocks = Array.from({ length: 40 }, (_, block) => {
    const [column, row] = [block % 8, Math.floor(block / 8)];
    // A green block takes one random number and another block takes two, so changing the 0.84 also
    // shifts the tones of the blocks that follow.
    const tone = random() > 0.84 ? '#d5e0cb' : mix('#f3ebe6', '#e6d9d6', random());
    return `<rect x="${column * 62 - 60}" y="${row * 52 - 30}" width="54" height="44" rx="4" fill="${tone}"/>`;
  }).join('');
  // The tip of the pin is at 0, 0, so x and y name the spot it points to, and scaling keeps the
  // tip there.
  const pin = (x: number, y: number, size: number, colour: string) =>
    `<g transform="translate(${x} ${y}) scale(${size})"><ellipse cy="1" rx="9" ry="3" fill="#3a1d33" opacity=".25"/><path d="M0 0C-12-16-17-24-17-32A17 17 0 0 1 17-32C17-24 12-16 0 0Z" fill="${colour}"/><circle cy="-32" r="7" fill="#fff"/></g>`;
  // The pins stay outside the turned group so that they stand upright, and their coordinates are
  // those of the card.
  return picture(
    327,
    200,
    `<clipPath id="card"><rect width="327" height="200" rx="10"/></clipPath><g clip-path="url(#card)"><rect width="327" height="200" fill="#fffdfb"/>
    <g transform="rotate(-12 160 100)">${blocks}<path d="M-80 150C40 130 90 176 180 158S330 170 420 140" fill="none" stroke="#c8dbe6" stroke-width="22"/><path d="M-60 68.5H420" stroke="#f3d9a8" stroke-width="7"/></g>
    <circle cx="166" cy="112" r="46" fill="#911885" opacity=".1"/>${pin(64, 78, 0.62, '#8e8abc')}${pin(270, 70, 0.62, '#8e8abc')}${pin(166, 116, 1.25, '#911885')}</g>`,
  );
}

/** A sign on a soft disc, 120 × 120. */
export const onDisc = (icon: string) =>
  picture(
    120,
    120,
    `${linear('disc', [10, 10], [110, 110], [0, '#f8e9f3'], [1, '#dfcfde'])}<circle cx="60" cy="60" r="60" fill="url(#disc)"/>${iconAt(`@phosphor-icons/core/light/${icon}-light.svg`, 28, 28, 64, '#911885')}`,
  );

/**
 * Title lines are 25 apart and 17 high, so the second starts at 41. They are drawn after the
 * content and stay readable where the two meet.
 */
const cover = (from: string, to: string, title: readonly string[], content: string, ink = '#fbeee2') =>
  picture(
    184,
    184,
    `${fill(184, 184, from, to)}${content}${title.map((line, at) => lettering(line, 14, 16 + at * 25, { height: 17, colour: ink, weight: 1.3, spacing: 2.6, from: 'start' })).join('')}`,
  );

export const podcasts = {
  founders: () =>
    cover(
      '#f3d9c8',
      '#d99e8a',
      ['FIRST', 'SHADE'],
      person(
        { hair: hairColour('4N'), style: 'bob', dress: '#2f2a3a', skin: '#eec3a4', seed: 12 },
        52,
        40,
        150,
      ),
      '#41273b',
    ),
  // Skin and seed come from the defaults in person(). The hair is a plain colour here, not a shade
  // code passed through hairColour().
  bold: () =>
    cover(
      '#c33a4c',
      '#6b1730',
      ['BOLD'],
      person({ hair: '#b3261e', style: 'bob', dress: '#f4ece4' }, 34, 34, 160),
    ),
  roots: () =>
    cover(
      '#3f5148',
      '#1f2c28',
      ['ROOTS'],
      `<g transform="translate(-10 56)">${ribbon('hair', 204, 130, hairColour('6RC'), 3, 240)}</g>`,
    ),
  // The icon starts at 72, below the second title line, and ends at 176, 8 short of the edge.
  salon: () =>
    cover(
      '#6d3a68',
      '#2e1730',
      ['OPEN', 'CHAIR'],
      iconAt('@phosphor-icons/core/light/microphone-stage-light.svg', 72, 72, 104, '#e0ab66'),
    ),
};
