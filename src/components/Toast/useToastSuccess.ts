/*
 * Watches a request's status and shows a success toast tied to the current screen, so that it goes
 * when the screen loses the focus.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useAppDispatch } from '@/data/store/hooks';
import type { RequestAction } from '@/data/store/requestAction';
import { useStatus } from '@/data/store/requestStatus';
import { toastTypes } from '@/text/constants';

import { useShowToast } from './ToastProvider';

/** Shows a text when the request has succeeded and, unless told otherwise, resets its status. */
export function useToastSuccess(
  message: string,
  action: RequestAction,
  respectSafeArea = true,
  reset = true,
) {
  const navigation = useContext(NavigationContext);
  const dispatch = useAppDispatch();
  const { showToast } = useShowToast();
  const { status } = useStatus(action);

  // An effect event sees the latest message and options without being a dependency, so a changed
  // text alone doesn't show the toast again.
  const show = useEffectEvent(() => {
    showToast({ navigation, message, type: toastTypes.SUCCESS, respectSafeArea });
    if (reset) dispatch(action.reset());
  });
  useEffect(() => {
    if (status === 'SUCCESS') show();
  }, [status]);
}
