import { useCallback } from 'react';
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { useCustomer } from '@/data/session/useCustomer';

import { DynamicYieldStorage } from './dynamicYieldStorage';

/** Tells the personalisation service that a product it chose was tapped. Nobody waits for that, or hears of a failure. */
export function useDYEngage() {
  const customerId = useCustomer(({ id }) => String(id ?? ''));

  const engageDYMutation = useCallback(
    async ({ slotId }: { slotId?: string }) => {
      const ids = await new DynamicYieldStorage(customerId).getDY();
      await typedRequest(operations.personalisation.engageDYData, z.unknown(), {
        dyid: ids?.dyCustomerId,
        dysession: ids?.sessionId,
        engagements: [{ type: 'SLOT_CLICK', slotId }],
      }).catch(() => {});
    },
    [customerId],
  );
  return { engageDYMutation };
}
