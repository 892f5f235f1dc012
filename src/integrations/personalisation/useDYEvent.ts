import { useCallback } from 'react';
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { typedMutation } from '@/data/queries/typedQuery';
import { useCustomer } from '@/data/session/useCustomer';

import { DynamicYieldStorage } from './dynamicYieldStorage';

const useEventMutation = typedMutation(operations.personalisation.trackDynamicYieldEvent, z.unknown());

interface Event {
  name: string;
  properties?: object;
}

/** Tells the personalisation service what a customer did. It knows nobody without an id. */
export function useDYEvent() {
  const { mutate } = useEventMutation();

  const trackDYEvent = useCallback(
    async ({ name, properties = {} }: Event) => {
      const { id } = useCustomer.getState();
      const ids = id && (await new DynamicYieldStorage(String(id)).getDY());
      if (!ids) return;
      mutate({ dyId: ids.dyCustomerId, dySessionId: ids.sessionId, event: { name, properties } });
    },
    [mutate],
  );
  return { trackDYEvent };
}
