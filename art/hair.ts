import type { Point } from './drawing';
import { brightness, chance, curve, linear, mix, round, sample } from './drawing';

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
  /** Ends in loose tips, not in a straight cut. */
  tips?: boolean;
  /** Grown-out hair of another colour where the strands begin. */
  roots?: string;
  /** Strands run across the picture, not down, and so does the light on them. */
  across?: boolean;
  /** Points of a strand. */
  detail?: number;
};

type Edges = { from: readonly Point[]; to: readonly Point[] };

const between = ([x, y]: Point, [toX, toY]: Point, part: number): Point => [
  x + (toX - x) * part,
  y + (toY - y) * part,
];

/** Draws strands by chance: `spread` below 1 pushes them to the borders of their bundles, above to the middle. */
function strandsBetween({ from, to }: Edges, bundles: number, seed: number, tips: boolean) {
  const random = chance(seed);
  const last = from.length - 1;
  const sways = Array.from({ length: bundles }, () => ({
    phase: random() * 6.3,
    speed: 0.6 + random() * 0.8,
    length: 0.8 + 0.2 * random(),
  }));
  /** A point of an edge, at a part of the way down. */
  const along = (edge: readonly Point[], way: number) => {
    const low = Math.floor(way * last);
    return between(edge[low]!, edge[Math.min(last, low + 1)]!, (way * last) % 1);
  };

  const strand = (spread: number) => {
    const bundle = Math.floor(random() * bundles);
    const { phase, speed, length } = sways[bundle]!;
    const side = random() * 2 - 1;
    const within = Math.sign(side) * Math.abs(side) ** spread;
    const end = tips ? length - Math.abs(within) * 0.12 * random() : 1;
    return curve(
      from.map((_, index) => {
        const way = (index / last) * end;
        const gathered = tips ? 1 - 0.5 * way ** 4 : 1;
        const sway = Math.sin(phase + way * 4 * speed) * 0.45 * way;
        const place = (bundle + 0.5 + within * 0.62 * gathered + sway) / bundles;
        return between(along(from, way), along(to, way), Math.min(1.01, Math.max(-0.01, place)));
      }),
    );
  };
  return (count: number, spread: number) =>
    Array.from({ length: Math.ceil(count) }, () => strand(spread)).join('');
}

const TO_BORDERS = 0.45;
const TO_MIDDLE = 1.5;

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
  tips = false,
  roots,
  across = false,
  detail = left.length + 2,
}: Lock) {
  const edges = { from: sample(left, detail), to: sample(right, detail) };
  const strands = strandsBetween(edges, bundles, seed, tips);
  const outline = `${curve([...edges.from, ...[...edges.to].reverse()])}Z`;

  const reach = (axis: 0 | 1) => {
    const places = [...left, ...right].map((point) => point[axis]);
    return [Math.min(...places), Math.max(...places)] as const;
  };
  const [start, stop] = reach(0);
  const [top, bottom] = reach(1);
  const ends: readonly [Point, Point] = across
    ? [
        [start, 0],
        [stop, 0],
      ]
    : [
        [0, top],
        [0, bottom],
      ];

  const dark = '#0c0606';
  const deep = mix(colour, dark, 0.36);
  const light = mix(colour, '#ffdfba', 0.2 + 0.35 * brightness(colour));
  const layers = [
    { tone: mix(colour, dark, 0.5), part: 0.24, spread: TO_BORDERS, thickness: 1.5, opacity: 0.7 },
    { tone: mix(colour, '#120808', 0.22), part: 0.24, spread: TO_BORDERS, thickness: 1.3, opacity: 0.8 },
    { tone: colour, part: 0.26, spread: TO_MIDDLE, thickness: 1.1, opacity: 0.9 },
    { tone: mix(colour, '#f3c98f', 0.18), part: 0.14, spread: TO_MIDDLE, thickness: 0.8, opacity: 0.8 },
  ];
  const drawn = layers.map(({ tone, part, spread, thickness, opacity }, layer) => {
    const fading = tips ? linear(`${id}${layer}`, ...ends, [0, tone], [0.8, tone], [1, tone, 0]) : '';
    const stroke = tips ? `url(#${id}${layer})` : tone;
    return `${fading}<path d="${strands(count * part, spread)}" stroke="${stroke}" stroke-width="${round(width * thickness)}" opacity="${opacity}"/>`;
  });
  const bands = shine.flatMap((at) => [
    [Math.max(0, at - 0.14), light, 0] as const,
    [at, light, 0.7] as const,
    [Math.min(1, at + 0.14), light, 0] as const,
  ]);
  const grown = roots
    ? linear(`${id}g`, ...ends, [0, roots], [0.1, roots, 0.95], [0.26, roots, 0]) +
      `<path d="${strands(count * 0.5, TO_MIDDLE)}" stroke="url(#${id}g)" stroke-width="${width}"/>`
    : '';

  return [
    linear(`${id}b`, ...ends, [0, deep], [tips ? 0.6 : 1, deep], [tips ? 0.88 : 1, deep, tips ? 0 : 1]),
    `<path d="${outline}" fill="url(#${id}b)"/>`,
    '<g fill="none" stroke-linecap="round">',
    ...drawn,
    linear(`${id}s`, ...ends, ...bands),
    `<path d="${strands(count * 0.2, TO_MIDDLE)}" stroke="url(#${id}s)" stroke-width="${width}"/>`,
    grown,
    '</g>',
    tips || across ? '' : roundness(`${id}r`, outline, [start, stop], mix(colour, dark, 0.7)),
  ].join('');
}

/** Shadow at both sides of a shape, more of it away from the light. */
const roundness = (id: string, outline: string, [start, stop]: readonly [number, number], shadow: string) =>
  linear(
    id,
    [start, 0],
    [stop, 0],
    [0, shadow, 0.12],
    [0.3, shadow, 0],
    [0.6, shadow, 0],
    [1, shadow, 0.42],
  ) + `<path d="${outline}" fill="url(#${id})"/>`;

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
