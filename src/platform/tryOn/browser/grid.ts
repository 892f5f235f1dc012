/** Cells in rows. */
export interface Size {
  width: number;
  height: number;
}

export function cellsWhere(
  { width, height }: Size,
  isWanted: (column: number, row: number, cell: number) => boolean,
) {
  const cells: number[] = [];
  for (let cell = 0; cell < width * height; cell += 1) {
    if (isWanted(cell % width, Math.floor(cell / width), cell)) cells.push(cell);
  }
  return cells;
}

/** The cells that can be reached from the first ones through open cells not yet seen. */
export function spread(
  cells: number[],
  { width }: Size,
  seen: Uint8Array,
  isOpen: (cell: number) => boolean,
) {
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

/** The mean of each cell and those around it, up to a distance. Beyond the edge, the edge goes on. */
export function blur(values: Float32Array, { width, height }: Size, distance: number) {
  const across = new Float32Array(values.length);
  const blurred = new Float32Array(values.length);
  for (let row = 0; row < height; row += 1) slide(values, across, row * width, 1, width, distance);
  for (let column = 0; column < width; column += 1) slide(across, blurred, column, width, height, distance);
  return blurred;
}

function slide(
  from: Float32Array,
  to: Float32Array,
  first: number,
  step: number,
  count: number,
  distance: number,
) {
  const at = (place: number) => from[first + Math.min(Math.max(place, 0), count - 1) * step]!;
  let sum = 0;
  for (let place = -distance; place < distance; place += 1) sum += at(place);
  for (let place = 0; place < count; place += 1) {
    sum += at(place + distance);
    to[first + place * step] = sum / (2 * distance + 1);
    sum -= at(place - distance);
  }
}

/** The values of a part. */
export const cut = (values: Float32Array, { width }: Size, part: Size & { left: number; top: number }) =>
  Float32Array.from(
    { length: part.width * part.height },
    (_, cell) =>
      values[(part.top + Math.floor(cell / part.width)) * width + part.left + (cell % part.width)]!,
  );
