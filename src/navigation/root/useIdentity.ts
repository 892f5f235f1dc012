import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { generateGuestId } from '@/data/requests/session';
import { useCustomer } from '@/data/session/useCustomer';
import { useAppDispatch } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';

/** Keeps a guest id on the device and the customer's id and type at hand. */
export function useIdentity() {
  const dispatch = useAppDispatch();
  const hasGuestId = useSelector((state: RootState) => Boolean(state.guest.id));
  const customerId = useSelector((state: RootState) => state.session.user?.id);

  useEffect(() => {
    if (!hasGuestId) dispatch(generateGuestId());
  }, [dispatch, hasGuestId]);

  useEffect(() => {
    const { setId, clear, fetchOmniType } = useCustomer.getState();
    if (typeof customerId === 'number') setId(customerId);
    else clear();
    fetchOmniType().catch(() => {});
  }, [customerId]);
}
