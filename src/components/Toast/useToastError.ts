import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useAppDispatch } from '@/data/store/hooks';
import type { RequestAction } from '@/data/store/requestAction';
import { toastTypes } from '@/text/constants';

import { useShowToast } from './ToastProvider';

/**
 * Shows an error as soon as there is one. With the request it came from, the status is reset afterwards, so that each
 * failure is shown once.
 */
export function useToastError(
  error: string | { message?: string } | false | null | undefined,
  action?: RequestAction,
) {
  const navigation = useContext(NavigationContext);
  const dispatch = useAppDispatch();
  const { showToast } = useShowToast();
  const message = (typeof error === 'object' ? error?.message : error) || '';

  const show = useEffectEvent(() => {
    showToast({ navigation, message, type: toastTypes.ERROR });
    if (action) dispatch(action.reset());
  });
  useEffect(() => {
    if (message) show();
  }, [message]);
}
