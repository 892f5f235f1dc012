import type { ReactNode } from 'react';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { parseError } from '@/data/store/parseError';
import type { useOwnRequest } from '@/data/store/useOwnRequest';

interface Query<Data> {
  data: Data | undefined;
  error: unknown;
  isFetching: boolean;
  refetch: () => unknown;
}

type Source<Data> =
  | { query: Query<Data>; request?: undefined; data?: undefined }
  /** `data` is what the request leaves in the store: nothing as long as there is nothing to show. */
  | { request: ReturnType<typeof useOwnRequest>; data: Data | null | undefined; query?: undefined };

type LoadedProps<Data> = Source<Data> & {
  /** In place of the spinner. */
  waiting?: ReactNode;
  children: (data: Data) => ReactNode;
};

/** Waiting, failure with a way to try again, or content. Content that is there stays while it is renewed, come what may. */
export function Loaded<Data>({ waiting = <Loader fullScreen />, children, ...source }: LoadedProps<Data>) {
  const { data, hasFailed, error, retry } = stateOf<Data>(source);
  if (data !== undefined) return children(data);
  return hasFailed ? <ErrorScreen hasRetryButton error={error} onRetry={retry} /> : waiting;
}

function stateOf<Data>({ query, request, data }: Source<Data>) {
  if (request) {
    // A request that ended and left nothing would keep the spinner for ever.
    const hasFailed = request.status !== 'LOADING';
    return { data: data ?? undefined, hasFailed, error: request.error, retry: request.retry };
  }
  const hasFailed = Boolean(query.error) && !query.isFetching;
  return { data: query.data, hasFailed, error: parseError(query.error), retry: () => query.refetch() };
}
