import type { Point } from './drawing';
import { brightness, chance, curve, linear, mix, round, sample } from './drawing';

/** Natural hair colour by level, 1 black to 10 lightest blond. */
const LEVELS = [
  '#17120f',
  '#1f1713',
  '#2b1e17',
  '#3d291d',
  '#523626',
  '#6b472f',
  '#8a5f3c',
  '#a97c4e',
  '#c69c6a',
  '#dcbc8c',
  '#e8cfa6',
];

/** What a letter of a shade's code adds to the natural colour, and how much. */
const REFLECTS: Record<string, readonly [colour: string, part: number]> = {
  N: ['#7a5a3c', 0],
  A: ['#6f6a66', 0.22],
  G: ['#c48a2e', 0.24],
  C: ['#b4502a', 0.34],
  R: ['#a5231c', 0.46],
  M: ['#7c2a22', 0.34],
  V: ['#6a2350', 0.42],
  B: ['#c9a777', 0.2],
  P: ['#d8cfc4', 0.3],
  T: ['#9a8468', 0.25],
  K: ['#dd8c98', 0.62],
};

/** Words in names of shades: a level, or how they change it, and letters of a code. */
const WORDS: Record<string, readonly [level: number, letters?: string]> = {
  black: [1],
  ebony: [1.5],
  cocoa: [3.6],
  brunette: [4.4],
  brown: [4.8],
  red: [5, 'R'],
  copper: [6, 'C'],
  caramel: [6.6, 'G'],
  smoke: [7, 'AA'],
  rose: [7.6, 'K'],
  blond: [8.6],
  clear: [10, 'P'],
};
const CHANGES: typeof WORDS = {
  dark: [-1.6],
  light: [1.3],
  ash: [0, 'A'],
  gold: [0, 'G'],
  mahogany: [0, 'M'],
};

const coded = (level: number, letters: string) => {
  const held = Math.min(10, Math.max(1, level));
  const natural = mix(LEVELS[Math.floor(held)]!, LEVELS[Math.ceil(held)]!, held % 1);
  return [...letters.toUpperCase()].slice(0, 3).reduce((colour, letter, at) => {
    const [reflect, part] = REFLECTS[letter] ?? REFLECTS.N!;
    return mix(colour, reflect, part / (at + 1));
  }, natural);
};

/** A shade's code at the end of a text: "5NN", or "chestnut-brown-5n". */
export const shadeCode = (text: string) => text.match(/(?:^|[-_ ])(\d{1,2}(?:\.\d)?)([a-z]*)$/i);

/** The colour that a text names: "5NN", "a5231c", "honey-blonde-7g", "light_brown". */
export function colourIn(text: string) {
  if (/^[0-9a-f]{6}$/i.test(text)) return `#${text.toLowerCase()}`;
  const code = shadeCode(text);
  if (code) return coded(Number(code[1]), code[2]!);
  const said = (words: typeof WORDS) =>
    Object.keys(words).flatMap((word) => (text.toLowerCase().includes(word) ? [words[word]!] : []));
  const [named, changes] = [said(WORDS), said(CHANGES)];
  if (!named.length) return undefined;
  const level = named.reduce((sum, [one]) => sum + one, 0) / named.length;
  return coded(
    changes.reduce((sum, [change]) => sum + change, level),
    [...named, ...changes].map(([, letters = '']) => letters).join(''),
  );
}

export const hairColour = (text: string) => colourIn(text) ?? LEVELS[5]!;

type Lock = {
  /** Names its gradients within the picture. */
  id: string;
  /** The two outer strands, from root to tip, with equally many points. */
  left: readonly Point[];
  right: readonly Point[];
  colour: string;
  /** Strands in all, and their width. */
  count: number;
  width?: number;
  seed?: number;
  /** Bundles that the strands fall into. */
  bundles?: number;
  /** Where light falls, as parts of the way from top to bottom. */
  shine?: readonly number[];
  /** How far a curl swings to each side, and how often. */
  curl?: readonly [swing: number, turns: number];
  /** Ends in loose tips, not in a straight cut. */
  tips?: boolean;
  /** Grown-out hair of another colour where the strands begin. */
  roots?: string;
  /** Strands run across the picture, not down, and so does the light on them. */
  across?: boolean;
  /** Points of a strand. */
  detail?: number;
};

/** A lock of hair between two edges: bundles of strands, deep tones first and light last. */
export function lock({
  id,
  left,
  right,
  colour,
  count,
  width = 1.4,
  seed = 1,
  bundles = 7,
  shine = [0.3],
  curl = [0, 1],
  tips = false,
  roots,
  across = false,
  detail = left.length + 2,
}: Lock) {
  const random = chance(seed);
  const [from, to] = [sample(left, detail), sample(right, detail)];
  const sways = Array.from(
    { length: bundles },
    () => [random() * 6.3, 0.6 + random() * 0.8, random()] as const,
  );
  const [swing, turns] = curl;

  /** One strand; `edge` 1 keeps to the borders of its bundle, -1 to the middle. */
  const strand = (edge: number) => {
    const bundle = Math.floor(random() * bundles);
    const [phase, speed, late] = sways[bundle]!;
    const side = random() * 2 - 1;
    const within = Math.sign(side) * Math.abs(side) ** (edge > 0 ? 0.45 : 1.5);
    const end = tips ? 0.8 + 0.2 * late - Math.abs(within) * 0.12 * random() : 1;
    const points = from.map((_, index): Point => {
      const way = (index / (detail - 1)) * end;
      const place = way * (detail - 1);
      const [low, part] = [Math.floor(place), place % 1];
      const next = Math.min(detail - 1, low + 1);
      const on = (edgeLine: Point[], axis: 0 | 1) =>
        edgeLine[low]![axis] + (edgeLine[next]![axis] - edgeLine[low]![axis]) * part;
      const spread = tips ? 1 - 0.5 * way ** 4 : 1;
      const across =
        (bundle + 0.5 + within * 0.62 * spread + Math.sin(phase + way * 4 * speed) * 0.45 * way) / bundles;
      const held = Math.min(1.01, Math.max(-0.01, across));
      const wave = Math.sin(way * turns * 6.28 + phase * 0.35) * swing * Math.min(1, way * 3);
      return [
        on(from, 0) + (on(to, 0) - on(from, 0)) * held + wave,
        on(from, 1) + (on(to, 1) - on(from, 1)) * held,
      ];
    });
    return curve(points);
  };
  const strands = (part: number, edge: number) =>
    Array.from({ length: Math.ceil(count * part) }, () => strand(edge)).join('');

  const reach = (axis: 0 | 1) => {
    const places = [...left, ...right].map((point) => point[axis]);
    return [Math.min(...places), Math.max(...places)] as const;
  };
  const [start, stop] = reach(0);
  const [top, bottom] = reach(1);
  const ends: [Point, Point] = across
    ? [
        [start, 0],
        [stop, 0],
      ]
    : [
        [0, top],
        [0, bottom],
      ];
  const outline = `${curve([...from, ...[...to].reverse()])}Z`;
  const shadow = mix(colour, '#0c0606', 0.7);
  const deep = mix(colour, '#0c0606', 0.36);
  const light = mix(colour, '#ffdfba', 0.2 + 0.35 * brightness(colour));
  const layers = [
    [mix(colour, '#0c0606', 0.5), 0.24, 1, 1.5, 0.7],
    [mix(colour, '#120808', 0.22), 0.24, 1, 1.3, 0.8],
    [colour, 0.26, -1, 1.1, 0.9],
    [mix(colour, '#f3c98f', 0.18), 0.14, -1, 0.8, 0.8],
  ] as const;
  const paint = (tone: string, name: string) =>
    tips
      ? [linear(`${id}${name}`, ...ends, [0, tone], [0.8, tone], [1, tone, 0]), `url(#${id}${name})`]
      : ['', tone];
  return [
    linear(
      `${id}s`,
      ...ends,
      ...shine.flatMap((at) => [
        [Math.max(0, at - 0.14), light, 0] as const,
        [at, light, 0.7] as const,
        [Math.min(1, at + 0.14), light, 0] as const,
      ]),
    ),
    linear(`${id}b`, ...ends, [0, deep], [tips ? 0.6 : 1, deep], [tips ? 0.88 : 1, deep, tips ? 0 : 1]),
    swing ? '' : `<path d="${outline}" fill="url(#${id}b)"/>`,
    '<g fill="none" stroke-linecap="round">',
    swing ? `<path d="${strands(0.5, -1)}" stroke="${deep}" stroke-width="${width * 5}"/>` : '',
    ...layers.map(([tone, part, edge, thickness, opacity], index) => {
      const [gradient, stroke] = paint(tone, `${index}`);
      return `${gradient}<path d="${strands(part, edge)}" stroke="${stroke}" stroke-width="${round(width * thickness)}" opacity="${opacity}"/>`;
    }),
    `<path d="${strands(0.2, -1)}" stroke="url(#${id}s)" stroke-width="${width}"/>`,
    roots
      ? linear(`${id}g`, ...ends, [0, roots], [0.1, roots, 0.95], [0.26, roots, 0]) +
        `<path d="${strands(0.5, -1)}" stroke="url(#${id}g)" stroke-width="${width}"/>`
      : '',
    '</g>',
    tips || swing || across
      ? ''
      : linear(
          `${id}r`,
          [start, top],
          [stop, top],
          [0, shadow, 0.12],
          [0.3, shadow, 0],
          [0.6, shadow, 0],
          [1, shadow, 0.42],
        ) + `<path d="${outline}" fill="url(#${id}r)"/>`,
  ].join('');
}

type Curls = { colour: string; middle: Point; reach: Point; count: number; size: number; seed: number };

/** A cloud of small curls around a middle, the far ones in deep tones. */
export function curls({ colour, middle, reach, count, size, seed }: Curls) {
  const random = chance(seed);
  const coil = (far: number) => {
    const angle = random() * 6.283;
    const away = Math.sqrt(random()) * far;
    const [x, y] = [
      middle[0] + Math.cos(angle) * reach[0] * away,
      middle[1] + Math.sin(angle) * reach[1] * away,
    ];
    const [turn, radius] = [random() * 6.283, size * (0.6 + random() * 0.6)];
    return curve(
      Array.from({ length: 7 }, (_, step): Point => {
        const way = turn + step * 0.95;
        const wide = radius * (1 - step * 0.09);
        return [x + Math.cos(way) * wide, y + Math.sin(way) * wide * 0.85];
      }),
    );
  };
  const layer = (part: number, tone: string, width: number, far: number) =>
    `<path d="${Array.from({ length: Math.ceil(count * part) }, () => coil(far)).join('')}" stroke="${tone}" stroke-width="${width}"/>`;
  return [
    `<ellipse cx="${middle[0]}" cy="${middle[1]}" rx="${reach[0] * 0.97}" ry="${reach[1] * 0.97}" fill="${mix(colour, '#0c0606', 0.45)}"/>`,
    '<g fill="none" stroke-linecap="round">',
    layer(0.35, mix(colour, '#0c0606', 0.45), size * 0.6, 1),
    layer(0.35, mix(colour, '#0c0606', 0.1), size * 0.42, 0.98),
    layer(0.2, mix(colour, '#e8a878', 0.1), size * 0.34, 0.95),
    layer(0.1, mix(colour, '#e8a878', 0.22), size * 0.24, 0.9),
    '</g>',
  ].join('');
}
