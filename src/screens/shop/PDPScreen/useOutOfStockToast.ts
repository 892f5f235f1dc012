import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useShowToast } from '@/components/Toast';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

/** Says so for as long as the page shows something that can't be bought. */
export function useOutOfStockToast(isOutOfStock: boolean) {
  const { showToast, hideToast } = useShowToast();
  useFocusEffect(
    useCallback(() => {
      if (!isOutOfStock) return;
      showToast({ message: strings.PDP_SCREEN.CTAs.noStock, type: toastTypes.WARNING, fixed: true });
      return hideToast;
    }, [isOutOfStock, showToast, hideToast]),
  );
}
