import { useSelector } from 'react-redux';

import { getBillingStates } from '@/data/requests/payment';
import { billingStatesSelector } from '@/data/selectors/account';
import { useOwnRequest } from '@/data/store/useOwnRequest';

const US_STATES = getBillingStates({ country: 'US' });

/** Those of an earlier run serve until the answer is there, and when none comes. */
export function useBillingStates() {
  return { request: useOwnRequest(US_STATES), states: useSelector(billingStatesSelector) };
}
