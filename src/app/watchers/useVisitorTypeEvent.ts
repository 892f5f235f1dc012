/*
 * Sends a visitorType event at mount and again when the customer's id or type changes.
 */
import { useEffect } from 'react';

import { useCustomer } from '@/data/session/useCustomer';
import { useDYEvent } from '@/integrations/personalisation';

/** Tells the personalisation service the customer's type. */
export function useVisitorTypeEvent() {
  const { trackDYEvent } = useDYEvent();
  const id = useCustomer((customer) => customer.id);
  const omniType = useCustomer((customer) => customer.omniType);
  // The id is not sent, but as a dependency it gets a new customer of the same type reported too.
  useEffect(() => {
    trackDYEvent({ name: 'visitorType', properties: { type: omniType } });
  }, [trackDYEvent, id, omniType]);
}
