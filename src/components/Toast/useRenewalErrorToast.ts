import { parseError } from '@/data/store/parseError';

import { useToastError } from './useToastError';

/** What a query has brought stays on screen when it can't be renewed. This tells the customer that it couldn't. */
export function useRenewalErrorToast(query: {
  isRefetchError: boolean;
  isFetching: boolean;
  error: unknown;
}) {
  useToastError(query.isRefetchError && !query.isFetching && parseError(query.error));
}
