import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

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
import { loadedProduct } from './loadedProduct';
import { useProduct } from './useProduct';

export function PDPScreen({ route: { params = {} } }: ScreenProps<typeof PDP_SCREEN>) {
  const dispatch = useAppDispatch();
  const { code, entry, bundle, status, error, retry } = useProduct(params);
  const isRetired = error === errorCodes.DEPRECATED_PRODUCT;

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

  // While the next shade or bundle loads the last one stays, and with it the place that the customer has scrolled to.
  const [lastEntry, setLastEntry] = useState(entry);
  const loaded = loadedProduct(entry);
  if (loaded && entry !== lastEntry) setLastEntry(entry);
  const shown = loaded ?? loadedProduct(lastEntry);

  const hasFailed = status === 'ERROR' || (status !== 'LOADING' && !loaded);
  let content = <Loader fullScreen />;
  if (hasFailed && !isRetired) content = <ErrorScreen error={error} onRetry={retry} />;
  else if (shown)
    content = <ProductPage entry={shown} bundle={bundle} isOutdated={!loaded} parameters={params} />;
  return (
    <>
      <PDPScreenNavigation onBackPress={leave} />
      {content}
    </>
  );
}
