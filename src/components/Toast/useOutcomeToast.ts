import { useRef } from 'react';

import type { RequestEntry } from '@/data/store/requestAction';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { useShowToast } from './ToastProvider';

/** Tells how a change ended: its error, or the given text. The function answers whether it succeeded. */
export function useOutcomeToast() {
  const { showToast, hideToast } = useShowToast();
  const hasFailed = useRef(false);
  return ({ status, error }: Pick<RequestEntry, 'status' | 'error'>, successMessage?: string) => {
    // The error of an earlier try must not stand over this one's success.
    if (status === 'SUCCESS' && hasFailed.current) hideToast();
    hasFailed.current = status === 'ERROR';
    if (status === 'ERROR') showToast({ message: error || strings.COMMON.error, type: toastTypes.ERROR });
    if (status === 'SUCCESS' && successMessage)
      showToast({ message: successMessage, type: toastTypes.SUCCESS });
    return status === 'SUCCESS';
  };
}
