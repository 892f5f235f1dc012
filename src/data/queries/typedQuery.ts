import { useMutation, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import type { ZodType } from 'zod';

import type { Operation } from '@/data/api/operation';
import { typedRequest } from '@/data/api/typedRequest';
import type { RootState } from '@/data/store/state';

/**
 * A hook that reads an operation through the query cache. Its key names the sign-in, so that no customer ever sees
 * what another one's session brought.
 */
export function typedQuery<Sent, Record>(
  operation: Operation<Sent>,
  record: ZodType<Record>,
  options: { staleTime?: number } = {},
) {
  return (argument: Sent, { enabled = true } = {}) => {
    const sessionNumber = useSelector((state: RootState) => state.session.sessionNumber);
    return useQuery({
      ...options,
      enabled,
      queryKey: [operation.path, argument ?? null, sessionNumber],
      queryFn: () => typedRequest(operation, record, argument),
    });
  };
}

/** A hook that changes something with an operation. */
export function typedMutation<Sent, Record>(operation: Operation<Sent>, record: ZodType<Record>) {
  return () => useMutation({ mutationFn: (argument: Sent) => typedRequest(operation, record, argument) });
}
