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

export const round = (value: number) => Math.round(value * 10) / 10;
const pair = ([x, y]: Point) => `${round(x)} ${round(y)}`;

/** A soft line through all points. */
export function curve(points: readonly Point[]) {
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))]!;
  /** A sixth of the way between a point's neighbours: how far its handles reach. */
  const reach = (index: number): Point => {
    const [before, after] = [at(index - 1), at(index + 1)];
    return [(after[0] - before[0]) / 6, (after[1] - before[1]) / 6];
  };
  const [start, lean] = [at(0), reach(0)];
  const pieces = points.slice(1).map((point, index) => {
    const [dx, dy] = reach(index + 1);
    return `${pair([point[0] - dx, point[1] - dy])} ${pair(point)}`;
  });
  return `M${pair(start)}C${pair([start[0] + lean[0], start[1] + lean[1]])} ${pieces[0]}${pieces
    .slice(1)
    .map((piece) => `S${piece}`)
    .join('')}`;
}

/** The same soft line as more points. */
export function sample(points: readonly Point[], count: number): Point[] {
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))]!;
  return Array.from({ length: count }, (_, step) => {
    const place = (step / (count - 1)) * (points.length - 1);
    const index = Math.min(points.length - 2, Math.floor(place));
    const t = place - index;
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const along = (axis: 0 | 1) =>
      b[axis] +
      0.5 *
        t *
        (c[axis] -
          a[axis] +
          t *
            (2 * a[axis] -
              5 * b[axis] +
              4 * c[axis] -
              d[axis] +
              t * (3 * (b[axis] - c[axis]) + d[axis] - a[axis])));
    return [along(0), along(1)];
  });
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

/**
 * A complete document. Several pictures can stand in one page, so the names of their gradients
 * are made their own.
 */
export function picture(width: number, height: number, content: string) {
  const own = seedOf(content).toString(36);
  const named = content.replace(/(id="|url\(#|href="#)/g, `$1${own}-`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${named}</svg>`;
}

/** A complete picture within another one, so wide. Phones don't draw a document inside a document. */
export function inset(document: string, x: number, y: number, width: number) {
  const [, own, content] = document.match(/viewBox="0 0 ([\d.]+)[^>]*>([\s\S]*)<\/svg>/)!;
  return `<g transform="translate(${x} ${y}) scale(${round((width / Number(own)) * 100) / 100})">${content}</g>`;
}

const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/** From 0, black, to 1, white. */
export const brightness = (colour: string) =>
  channels(colour).reduce((sum, value, at) => sum + (value / 255) * [0.3, 0.59, 0.11][at]!, 0);

/** From one colour towards another, by a part of 1. */
export function mix(from: string, to: string, part: number) {
  const goal = channels(to);
  return `#${channels(from)
    .map((value, at) => Math.round(value + (goal[at]! - value) * part))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}
