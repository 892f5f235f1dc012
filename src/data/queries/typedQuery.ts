import type { UseQueryResult } from '@tanstack/react-query';
import { useQuery } from '@tanstack/react-query';
import { isCancel } from 'axios';
import { useSelector } from 'react-redux';
import type { ZodType } from 'zod';

import type { Operation } from '@/data/api/operation';
import { typedRequest } from '@/data/api/typedRequest';
import type { Leaving } from '@/data/store/holds';
import { parseError } from '@/data/store/parseError';
import { reportUnexpected } from '@/data/store/requestAction';
import type { RootState } from '@/data/store/state';
import type { Outcome } from '@/data/store/useSingleRun';
import { useSingleRun } from '@/data/store/useSingleRun';

import { queryCache, renewQueries } from './queryCache';

interface Asking {
  enabled?: boolean;
  /** What else the answer depends on without being sent, such as the favourite salon. */
  keyParts?: readonly unknown[];
}

/** It names the sign-in, so that no customer ever sees what another one's session brought. */
const keyOf = ({ path }: Operation, keyParts: readonly unknown[], sessionNumber: number) => [
  path,
  ...keyParts,
  sessionNumber,
];

/** Reads through the query cache under an operation's name, for a read that takes more than calling it. */
export function useOperationQuery<Record>(
  operation: Operation,
  queryFn: () => Promise<Record>,
  { keyParts = [], ...options }: Asking & { staleTime?: number } = {},
) {
  const sessionNumber = useSelector((state: RootState) => state.session.sessionNumber);
  return useQuery({ ...options, queryKey: keyOf(operation, keyParts, sessionNumber), queryFn });
}

/** Whether the last try failed. The next one doesn't change that until it ends, though the library takes it for a first. */
export const hasFailed = ({ isError, isPending, errorUpdateCount }: UseQueryResult) =>
  isError || (isPending && errorUpdateCount > 0);

/** Time enough for a slow phone to draw the screen that an answer was asked for, which then doesn't ask again. */
const AHEAD_MS = 5000;

/** A read that the start can ask for before any screen is there. */
export const queryOfTheStart = <Record>(operation: Operation, queryFn: () => Promise<Record>) => ({
  prefetch: (sessionNumber: number, keyParts: readonly unknown[] = []) =>
    queryCache.prefetchQuery({ queryKey: keyOf(operation, keyParts, sessionNumber), queryFn }),
  useQuery: (keyParts: readonly unknown[] = []) =>
    useOperationQuery(operation, queryFn, { keyParts, staleTime: AHEAD_MS }),
});

/** A hook that reads an operation through the query cache. */
export function typedQuery<Sent, Record>(
  operation: Operation<Sent>,
  record: ZodType<Record>,
  options: { staleTime?: number; refetchInterval?: number } = {},
) {
  return (argument: Sent, { enabled = true, keyParts = [] }: Asking = {}) =>
    useOperationQuery(operation, () => typedRequest(operation, record, argument), {
      ...options,
      enabled,
      keyParts: [argument ?? null, ...keyParts],
    });
}

interface Changing extends Leaving {
  /** The reads that it makes stale. */
  renews?: readonly Operation[];
  /** What the customer is told of a failure. */
  explain?: (error: unknown) => string | undefined;
  /** For a change whose answer says nothing: whether the renewed reads show that it was not made. */
  wasIgnored?: () => boolean;
}

/** A hook like `useAction` for an operation that no slice listens to. */
export function typedMutation<Sent, Record>(
  operation: Operation<Sent>,
  record: ZodType<Record>,
  { renews = [], explain = parseError, wasIgnored, ...leaving }: Changing = {},
) {
  async function perform(argument: Sent): Promise<Outcome<Record>> {
    try {
      const result = await typedRequest(operation, record, argument);
      const renewal = renewQueries(...renews);
      if (wasIgnored && (await renewal.then(wasIgnored))) return { status: 'ERROR', error: undefined };
      return { status: 'SUCCESS', result };
    } catch (error) {
      if (isCancel(error)) return { status: 'NOT_STARTED' };
      reportUnexpected(operation.path, error);
      return { status: 'ERROR', error: explain(error) };
    }
  }
  return () => useSingleRun(perform, leaving);
}
