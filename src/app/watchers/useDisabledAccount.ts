/*
 * Watches the disabled flag in the stored session data and dispatches logout once it is set, be it
 * already at mount or by a later change.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { logout } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';

/** Signs a customer out whose account was closed. */
export function useDisabledAccount() {
  const dispatch = useAppDispatch();
  const isDisabled = useSelector((state: RootState) => state.session.data.disabled);
  useEffect(() => {
    if (isDisabled) dispatch(logout());
  }, [dispatch, isDisabled]);
}
