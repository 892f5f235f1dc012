import { queryCache } from '@/data/queries/queryCache';
import { requestAction } from '@/data/store/requestAction';

import { getPaymentProfiles } from './payment';
import { getSubscriptions } from './subscription';

/**
 * The website has taken an order. That empties the bag and can change nearly all that is known of the customer: her
 * memberships, credits, packages, cards and what the tabs show her.
 */
export const noteOrder = requestAction('NOTE_ORDER', (_: void, { dispatch }) => {
  queryCache.invalidateQueries();
  dispatch(getSubscriptions());
  dispatch(getPaymentProfiles());
});
