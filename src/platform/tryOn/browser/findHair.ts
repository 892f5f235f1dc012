import type { Frame, Mask } from './frame';
import type { Tone } from './tones';
import { distanceTo, paletteOf, ramp, toneOfSquare } from './tones';

interface Hair {
  mask: Mask;
  /** From 0, like face or backdrop, to 1, like the hair: for the mask's edge, which is coarser than a strand. */
  likenessOf: (tone: Tone) => number;
}

/** The frame in coarse cells, which averages noise and single strands away. */
interface Grid {
  width: number;
  height: number;
  tones: Tone[];
  /** From 0 to 1. */
  person: Float32Array;
}

/** In cells. */
interface Head {
  top: number;
  middle: number;
  width: number;
}

const COLUMNS = 104;

/**
 * Estimates the hair within the outline of a person: what hangs together with the crown, is close to the crown's colour
 * and is closer to that than to the face's. Nothing where nobody is in sight.
 */
export function findHair(frame: Frame, person: Mask): Hair | undefined {
  const grid = gridOf(frame, person);
  const head = findHead(grid);
  if (!head) return undefined;
  const tonesOf = (cells: number[]) => cells.map((cell) => grid.tones[cell]!);
  const crown = crownOf(grid, head);
  const hair = paletteOf(tonesOf(crown));
  const face = tonesOf(faceOf(grid, head));
  // Hair falls into the face. But where next to all of the face is like the crown, the crown is skin.
  const bare = face.filter((tone) => distanceTo(hair, tone) > 0.7);
  const skin = paletteOf(bare.length > face.length / 5 ? bare : face);
  const backdrop = paletteOf(tonesOf(surroundingsOf(grid, head)));

  const likeness = grid.person.map((inside, cell) => {
    if (inside < 0.1) return 0;
    const tone = grid.tones[cell]!;
    const away = distanceTo(hair, tone);
    const winsOver = (other: Tone[]) => ramp(distanceTo(other, tone) - away, -0.15, 0.25);
    // The outline is rough: along it, the colour decides between hair and backdrop.
    const isInside = Math.max(ramp(inside, 0.75, 0.98), ramp(inside, 0.1, 0.4) * winsOver(backdrop));
    return ramp(away, 2.3, 1.6) * winsOver(skin) * isInside;
  });

  const joined = withoutHoles(joinedWith(crown, likeness, grid), grid, 0.015 * head.width ** 2);
  const data = new Uint8ClampedArray(blur(blur(joined, grid), grid).map((share) => 255 * share));
  const others = [...skin, ...backdrop];
  return {
    mask: { width: grid.width, height: grid.height, data },
    likenessOf(tone) {
      const away = distanceTo(hair, tone);
      return 1 - away / (away + Math.min(distanceTo(others, tone), 3));
    },
  };
}

function gridOf(frame: Frame, mask: Mask): Grid {
  const width = Math.min(COLUMNS, frame.width);
  const height = Math.round((frame.height * width) / frame.width);
  const tones: Tone[] = [];
  const person = new Float32Array(width * height);
  const size = Math.floor(frame.width / width);
  for (let row = 0; row < height; row += 1) {
    const top = Math.min(Math.floor((row * frame.height) / height), frame.height - size);
    const maskRow = Math.floor(((row + 0.5) * mask.height) / height);
    for (let column = 0; column < width; column += 1) {
      tones.push(toneOfSquare(frame, Math.floor((column * frame.width) / width), top, size));
      const maskColumn = Math.floor(((column + 0.5) * mask.width) / width);
      person[row * width + column] = mask.data[maskRow * mask.width + maskColumn]! / 255;
    }
  }
  return { width, height, tones, person };
}

/** The longest stretch of a row that lies inside the outline. */
function stretchIn({ width, person }: Grid, row: number) {
  let longest = { middle: 0, width: 0 };
  for (let column = 0, length = 0; column < width; column += 1) {
    length = person[row * width + column]! > 0.6 ? length + 1 : 0;
    if (length > longest.width) longest = { middle: column - length / 2, width: length };
  }
  return longest;
}

/** A head is round on top: it has its full width where it lies half that width below its top. */
function findHead(grid: Grid): Head | undefined {
  const certain = grid.person.filter((inside) => inside > 0.9).length;
  if (certain < 0.04 * grid.person.length) return undefined;
  const stretches = Array.from({ length: grid.height }, (_, row) => stretchIn(grid, row));
  const top = stretches.findIndex(({ width }) => width > grid.width / 10);
  const widest = stretches.find(({ width }, row) => top >= 0 && row > top + 4 && row - top >= width / 2);
  return widest && widest.width > grid.width / 10 ? { top, ...widest } : undefined;
}

function cellsWhere(
  { width, height }: Grid,
  isWanted: (column: number, row: number, cell: number) => boolean,
) {
  const cells: number[] = [];
  for (let cell = 0; cell < width * height; cell += 1) {
    if (isWanted(cell % width, Math.floor(cell / width), cell)) cells.push(cell);
  }
  return cells;
}

/** A band just inside the outline, over the top of the head. */
function crownOf(grid: Grid, head: Head) {
  const depths = new Array<number>(grid.width).fill(0);
  return cellsWhere(grid, (column, row, cell) => {
    if (row < head.top || row > head.top + 0.45 * head.width || grid.person[cell]! < 0.85) return false;
    const depth = (depths[column]! += 1) / head.width;
    return Math.abs(column - head.middle) < 0.45 * head.width && depth > 0.02 && depth < 0.13;
  });
}

/** Around the nose, and down to the chin. */
const faceOf = (grid: Grid, { top, middle, width }: Head) =>
  cellsWhere(
    grid,
    (column, row, cell) =>
      grid.person[cell]! > 0.85 &&
      Math.hypot((column - middle) / 0.18, (row - top - 0.72 * width) / 0.24) < width,
  );

const surroundingsOf = (grid: Grid, { top, middle, width }: Head) =>
  cellsWhere(
    grid,
    (column, row, cell) =>
      cell % 3 === 0 &&
      grid.person[cell]! < 0.05 &&
      Math.hypot(column - middle, row - top - width / 2) < 0.8 * width,
  );

/** The cells that can be reached from the first ones through open cells not yet seen. */
function spread(cells: number[], { width }: Grid, seen: Uint8Array, isOpen: (cell: number) => boolean) {
  const reached: number[] = [];
  const enter = (cell: number) => {
    if (seen[cell] !== 0 || !isOpen(cell)) return;
    seen[cell] = 1;
    reached.push(cell);
  };
  cells.forEach(enter);
  for (const cell of reached) {
    enter(cell - width);
    enter(cell + width);
    if (cell % width > 0) enter(cell - 1);
    if (cell % width < width - 1) enter(cell + 1);
  }
  return reached;
}

function joinedWith(crown: number[], likeness: Float32Array, grid: Grid) {
  // Blurred, so that a thin bridge such as a brow or a shadow's edge joins nothing.
  const solid = blur(likeness, grid);
  const joined = new Uint8Array(likeness.length);
  spread(crown, grid, joined, (cell) => solid[cell]! > 0.5);
  return joined;
}

/** Small gaps amid the hair are its highlights and partings. */
function withoutHoles(hair: Uint8Array, grid: Grid, largestHole: number) {
  const filled = new Float32Array(hair);
  const seen = hair.slice();
  for (let cell = seen.indexOf(0); cell >= 0; cell = seen.indexOf(0, cell)) {
    const gap = spread([cell], grid, seen, () => true);
    if (gap.length <= largestHole) gap.forEach((inGap) => (filled[inGap] = 1));
  }
  return filled;
}

/** The mean of each cell and its eight neighbours. */
function blur(values: Float32Array, { width }: Grid) {
  const across = values.map((value, cell) => {
    const column = cell % width;
    return (
      (values[column > 0 ? cell - 1 : cell]! + value + values[column < width - 1 ? cell + 1 : cell]!) / 3
    );
  });
  return across.map(
    (value, cell) => ((across[cell - width] ?? value) + value + (across[cell + width] ?? value)) / 3,
  );
}
