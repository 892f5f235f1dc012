/*
 * Draws wide pictures of 480 by 200 for the maker's messages and plain hair backdrops to write on.
 * A banner looks up its subject, then layers a gradient, a pale disc, a portrait with the
 * subject's hair colour and two lines of drawn capitals. The ribbon is a lock of hair laid on its
 * side, which the backdrop shows faintly over a dark ground.
 */
import { linear, mix, picture } from './drawing';
import { lock } from './hair';
import { lettering } from './lettering';
import { lookOf } from './photos';
import { figure } from './portrait';
import { hairColour } from './shades';

/** A ribbon of hair that flows across a picture. */
export const ribbon = (id: string, width: number, height: number, colour: string, seed = 1, count = 170) => {
  // Spreads the heights evenly over 110% of the width, so that the ends of the ribbon lie outside
  // the picture. At a width of 480, six heights run from x -24 to 504. It needs at least two
  // heights, since it divides by their number less one.
  const line = (...heights: number[]) =>
    heights.map((y, at) => [width * (at / (heights.length - 1)) * 1.1 - width * 0.05, y * height] as const);
  // Both edges have six points, because a lock pairs them by index. Strands get thinner with the
  // height, 0.89 at 170, but not below 0.8.
  return lock({
    id,
    left: line(0.62, 0.2, 0.42, 0.5, 0.08, 0.22),
    right: line(0.98, 0.72, 0.66, 1.02, 0.74, 0.5),
    colour,
    count,
    width: Math.max(0.8, height / 190),
    bundles: 9,
    seed,
    shine: [0.22, 0.62],
    across: true,
  });
};

/**
 * The first colour is also mixed with white, so it must be written as # and six hex digits. The
 * hair is a shade code and the face is the name of a look.
 */
type Banner = {
  title: string;
  line: string;
  colours: readonly [from: string, to: string];
  hair: string;
  face: string;
};

/** Banners of the maker's messages, by subject. */
const BANNERS: Record<string, Banner> = {
  color: {
    title: 'YOUR COLOR',
    line: 'MADE FOR YOU',
    colours: ['#f4e4e4', '#d9b8cc'],
    hair: '6RC',
    face: 'Ana',
  },
  gloss: {
    title: 'HELLO SHINE',
    line: 'GLASS GLOSS',
    colours: ['#f6ecdd', '#e3c49c'],
    hair: '8G',
    face: 'Dora',
  },
  salon: {
    title: 'TAKE A SEAT',
    line: 'SALON COLOR',
    colours: ['#e8dff0', '#b9a2cb'],
    hair: '3N',
    face: 'Cleo',
  },
  membership: {
    title: 'STAY RADIANT',
    line: 'PLENIVO MEMBERS',
    colours: ['#6d3a68', '#2e1730'],
    hair: '5R',
    face: 'Hana',
  },
  gift: { title: 'GIVE COLOR', line: 'GIFT CARDS', colours: ['#f7dfe0', '#e0a3b4'], hair: '7C', face: 'Fay' },
  sale: {
    title: 'JUST FOR YOU',
    line: 'FOR A SHORT TIME',
    colours: ['#8c3b56', '#4d1c38'],
    hair: '9N',
    face: 'Bea',
  },
};

/**
 * An unknown subject gets the color banner. The check for an own key keeps a name such as
 * "constructor" from finding something inherited.
 */
export function banner(name: string) {
  const { title, line, colours, hair, face } =
    (Object.hasOwn(BANNERS, name) && BANNERS[name]) || BANNERS.color!;
  // These two subjects have dark grounds and need light letters; another dark one must be added
  // here.
  const ink = name === 'membership' || name === 'sale' ? '#fbeee2' : '#41273b';
  const colour = hairColour(hair);
  // Later shapes cover earlier ones, so the disc lies behind the portrait. The look's own hair
  // colour is overridden by the subject's.
  return picture(
    480,
    200,
    `${linear('back', [0, 0], [480, 200], [0, colours[0]], [1, colours[1]])}<rect width="480" height="200" fill="url(#back)"/>
    <circle cx="378" cy="112" r="104" fill="${mix(colours[0], '#ffffff', 0.4)}" opacity=".4"/>
    <g transform="translate(262 -14) scale(.52)">${figure({ ...lookOf(face), hair: colour })}</g>
    ${lettering(title, 30, 74, { height: 21, colour: ink, weight: 0.8, spacing: 3, from: 'start' })}
    ${lettering(line, 31, 112, { height: 8.5, colour: ink, weight: 0.9, spacing: 5, from: 'start' })}
    <path d="M31 136H69" stroke="#c9a063" stroke-width="2"/>`,
  );
}

/** Hair on a dark ground, to write on in white. */
export const backdrop = (shade: string) =>
  picture(
    480,
    200,
    `${linear('back', [0, 0], [480, 200], [0, '#6d3a68'], [1, '#2e1730'])}<rect width="480" height="200" fill="url(#back)"/>
    <g opacity=".4" transform="translate(0 30)">${ribbon('hair', 480, 170, hairColour(shade), 3)}</g>`,
  );
