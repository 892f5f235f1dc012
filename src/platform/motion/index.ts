/**
 * All that moves on the first screens. Phones run it on their animation thread, with Reanimated and the gesture handler.
 * A browser has only one thread, and starts sooner without the two.
 *
 * A function that is handed in here runs on that thread, and so begins with 'worklet'.
 */
export * from './Entrance';
export * from './PullScrollView';
export * from './SwipeView';
export * from './TurningView';
export * from './motion';
export type { Motion } from './types';
