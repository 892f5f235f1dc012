import type { World } from './world';

/** Whatever a button says besides, and however its letters are cased. */

/** The names of the events reported so far that match. */
export const eventsLike = async (world: World, pattern: RegExp) =>
  (await world.calls('/events'))
    .map(({ body }) => (body as { name?: string }).name ?? '')
    .filter((name) => pattern.test(name));
