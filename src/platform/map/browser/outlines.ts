/** What scripts/cutMap.mts writes. Places are points of a square Mercator world, `WORLD` steps wide. */
export interface Outlines {
  /** Closed shorelines: a place is water if an odd number of them surround it. */
  seas: Line[];
  /** The same for large lakes and rivers. */
  lakes: Line[];
  states: Line[];
  counties: Line[];
  towns: Town[];
}

/** x and y of the first point, then the way to each next one: small numbers make a small file. */
export type Line = number[];
/** From that zoom on, its name is in the way of no larger town's. */
export type Town = [name: string, x: number, y: number, fromZoom: number, isLarge: 0 | 1];

/** One step is one pixel at this zoom. */
export const STEP_ZOOM = 13;
export const WORLD = 256 * 2 ** STEP_ZOOM;
