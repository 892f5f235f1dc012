export type Point = readonly [x: number, y: number];

/** Fixed chance: the same seed draws the same picture. */
export function chance(seed: number) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export const seedOf = (text: string) =>
  [...text].reduce((hash, letter) => (Math.imul(hash, 31) + letter.charCodeAt(0)) >>> 0, 7);

const round = (value: number) => Math.round(value * 10) / 10;

/** A soft line through all points. */
export function curve(points: readonly Point[]) {
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))]!;
  const parts = [`M${round(at(0)[0])},${round(at(0)[1])}`];
  for (let i = 0; i < points.length - 1; i += 1) {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const handles = [
      from[0] + (to[0] - before[0]) / 6,
      from[1] + (to[1] - before[1]) / 6,
      to[0] - (after[0] - from[0]) / 6,
      to[1] - (after[1] - from[1]) / 6,
      ...to,
    ];
    parts.push(`C${handles.map(round).join(' ')}`);
  }
  return parts.join('');
}

/** A soft closed shape through all points. */
export function blob(points: readonly Point[]) {
  const wrapped = [points.at(-1)!, ...points, points[0]!, points[1]!];
  const line = curve(wrapped);
  // The first and last pieces only lend their direction.
  const pieces = line.split('C');
  const start = points[0]!;
  return `M${round(start[0])},${round(start[1])}C${pieces.slice(2, -1).join('C')}Z`;
}

type Stop = readonly [at: number, colour: string, opacity?: number];

const stops = (list: readonly Stop[]) =>
  list
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** A gradient along a line given in the units of the drawing. */
export const linear = (id: string, from: Point, to: Point, ...list: Stop[]) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}">${stops(list)}</linearGradient>`;

export const radial = (id: string, [x, y]: Point, radius: number, ...list: Stop[]) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}">${stops(list)}</radialGradient>`;

/**
 * A complete document. Several pictures can stand in one page, so the names of their gradients
 * are made their own.
 */
export function picture(width: number, height: number, content: string) {
  const own = seedOf(content).toString(36);
  const named = content.replace(/(id="|url\(#|href="#)/g, `$1${own}-`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${named}</svg>`;
}

const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/** From one colour towards another, by a part of 1. */
export function mix(from: string, to: string, part: number) {
  const goal = channels(to);
  return `#${channels(from)
    .map((value, at) => Math.round(value + (goal[at]! - value) * part))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}
