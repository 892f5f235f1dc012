export const MathUtils = {
  /** The value, or the nearer end of the range when it lies outside. */
  inRange: (value: number, [min, max]: readonly [number, number]) => Math.min(max, Math.max(value, min)),
};
