import { guest } from './slices/guest';
import { media } from './slices/media';
import { misc } from './slices/misc';
import { quiz } from './slices/quiz';
import { session } from './slices/session';
import { shop } from './slices/shop';

/** Every slice of the store, in the order of the root state. */
export const slices = { session, misc, guest, media, quiz, shop };
