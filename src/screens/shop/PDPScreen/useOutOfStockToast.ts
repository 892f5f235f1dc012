/*
 * Ties a standing toast to the focus of the screen and the stock of its product. Both feed one
 * state, and the toast is derived from it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';

import { useStandingToast } from '@/components/Toast';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

/** Says so for as long as the page shows something that can't be bought. */
export function useOutOfStockToast(isOutOfStock: boolean) {
  const [isShown, setShown] = useState(false);
  useFocusEffect(
    useCallback(() => {
      // Runs at each focus, so a toast that the customer closed comes back on the next visit.
      setShown(isOutOfStock);
      return () => setShown(false);
    }, [isOutOfStock]),
  );
  useStandingToast(
    useMemo(
      () =>
        isShown
          ? {
              message: strings.PDP_SCREEN.CTAs.noStock,
              type: toastTypes.WARNING,
              closeAction: () => setShown(false),
            }
          : undefined,
      [isShown],
    ),
  );
}
