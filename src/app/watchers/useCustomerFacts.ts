import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useCustomer } from '@/data/session/useCustomer';
import type { RootState } from '@/data/store/state';
import { useDYEvent } from '@/integrations/personalisation';

/** Keeps the customer's id and type at hand, and tells the personalisation service the type. */
export function useCustomerFacts() {
  const sessionUserId = useSelector((state: RootState) => state.session.user?.id);
  useEffect(() => {
    const { setId, clear, fetchOmniType } = useCustomer.getState();
    if (typeof sessionUserId === 'number') setId(sessionUserId);
    else clear();
    fetchOmniType().catch(() => {});
  }, [sessionUserId]);

  const { trackDYEvent } = useDYEvent();
  const id = useCustomer((customer) => customer.id);
  const omniType = useCustomer((customer) => customer.omniType);
  useEffect(() => {
    trackDYEvent({ name: 'visitorType', properties: { type: omniType } });
  }, [trackDYEvent, id, omniType]);
}
