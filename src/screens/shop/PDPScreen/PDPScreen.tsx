/*
 * Decides between loader, error screen and product page, from what useProduct requests and what
 * useShownProduct makes of it. The product of the focused page is set as the current one in the
 * store. The header's way back first resets the selection of that product, then leaves.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { resetProductSelection, setCurrentProductCode } from '@/data/requests/product';
import { useAppDispatch } from '@/data/store/hooks';
import { errorCodes } from '@/data/store/parseError';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { PDP_SCREEN } from '@/navigation/routes';

import { PDPScreenNavigation } from './PDPScreenNavigation';
import { ProductPage } from './ProductPage';
import { useProduct } from './useProduct';
import { useShownProduct } from './useShownProduct';

export function PDPScreen({ route: { params = {} } }: ScreenProps<typeof PDP_SCREEN>) {
  const dispatch = useAppDispatch();
  const request = useProduct(params);
  const { code, bundle, error, retry } = request;
  const { shown, isOutdated, hasFailed } = useShownProduct(request);
  const isRetired = hasFailed && error === errorCodes.DEPRECATED_PRODUCT;

  // Runs on each focus, so returning to a lower product page makes its code the current one again.
  // The callback has to be memoised, or every render would run the effect anew.
  useFocusEffect(
    useCallback(() => {
      if (isRetired) goBack();
      else if (code) dispatch(setCurrentProductCode(code));
    }, [dispatch, isRetired, code]),
  );
  const leave = useCallback(() => {
    if (code) dispatch(resetProductSelection(code));
    goBack();
  }, [dispatch, code]);

  // A failure is checked before shown, so the error screen wins over a product that is already
  // there. A retired product gets no error screen, as the focus effect goes back instead.
  let content = <Loader fullScreen />;
  if (hasFailed && !isRetired) content = <ErrorScreen error={error} onRetry={retry} />;
  else if (shown)
    content = <ProductPage entry={shown} bundle={bundle} isOutdated={isOutdated} parameters={params} />;
  return (
    <>
      <PDPScreenNavigation onBackPress={leave} />
      {content}
    </>
  );
}
