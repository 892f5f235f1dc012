import type { Point } from './drawing';
import { chance, curve, linear, mix } from './drawing';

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
};

/** The colour of a shade from its code: "5NN" medium brown, "6RC" copper red, or a colour as it is. */
export function hairColour(code: string) {
  if (/^#?[0-9a-f]{6}$/i.test(code)) return `#${code.replace('#', '').toLowerCase()}`;
  const level = Math.min(10, Math.max(1, parseFloat(code) || 5));
  const natural = mix(LEVELS[Math.floor(level)]!, LEVELS[Math.min(10, Math.ceil(level))]!, level % 1);
  return [...code.toUpperCase().replace(/[^A-Z]/g, '')].slice(0, 3).reduce((colour, letter, at) => {
    const [reflect, part] = REFLECTS[letter] ?? REFLECTS.N!;
    return mix(colour, reflect, part / (at + 1));
  }, natural);
}

type Lock = {
  /** The two outer strands, from root to tip, with equally many points. */
  left: readonly Point[];
  right: readonly Point[];
  colour: string;
  /** Strands in all. */
  count: number;
  width?: number;
  seed?: number;
  /** Where light falls, as parts of the way from top to bottom. */
  shine?: readonly number[];
  /** How far strands wander. */
  loose?: number;
  id: string;
};

/** A lock of hair: layers of strands between two edges, deep tones first and a band of light last. */
export function lock({
  left,
  right,
  colour,
  count,
  width = 1.4,
  seed = 1,
  shine = [0.3],
  loose = 0.05,
  id,
}: Lock) {
  const random = chance(seed);
  const strand = () => {
    const place = random();
    const drift = (random() - 0.5) * loose * 2;
    return curve(
      left.map((from, at): Point => {
        const to = right[at]!;
        const part = Math.min(
          1,
          Math.max(0, place + drift * (at / left.length) + (random() - 0.5) * loose * 0.5),
        );
        return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
      }),
    );
  };
  const strands = (number: number) => Array.from({ length: Math.ceil(number) }, strand).join('');
  const heights = [...left, ...right].map(([, y]) => y);
  const [top, bottom] = [Math.min(...heights), Math.max(...heights)];
  const layers = [
    [mix(colour, '#0c0606', 0.5), 0.28, 1.5, 0.75],
    [mix(colour, '#120808', 0.25), 0.24, 1.2, 0.8],
    [colour, 0.26, 1, 0.9],
    [mix(colour, '#f3c98f', 0.2), 0.14, 0.8, 0.8],
  ] as const;
  const outline = curve([...left, ...[...right].reverse()]);
  const light = mix(colour, '#ffe9cf', 0.55);
  const bands = shine.flatMap((at) => [
    [Math.max(0, at - 0.13), light, 0] as const,
    [at, light, 0.75] as const,
    [Math.min(1, at + 0.13), light, 0] as const,
  ]);
  return [
    linear(`${id}s`, [0, top], [0, bottom], ...bands),
    `<path d="${outline}Z" fill="${mix(colour, '#0c0606', 0.32)}"/>`,
    '<g fill="none" stroke-linecap="round">',
    ...layers.map(
      ([tone, part, thickness, opacity]) =>
        `<path d="${strands(count * part)}" stroke="${tone}" stroke-width="${width * thickness}" opacity="${opacity}"/>`,
    ),
    `<path d="${strands(count * 0.22)}" stroke="url(#${id}s)" stroke-width="${width * 0.9}"/>`,
    '</g>',
  ].join('');
}
