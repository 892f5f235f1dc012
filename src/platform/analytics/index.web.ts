import { afterwards } from './afterwards';
import { localClient } from './localClient';

/** The service's library is made for phones: the browser build reports to the local back end only. */
export const analytics = afterwards(localClient);
