import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { getProduct, setProductQty } from '@/data/requests/product';
import { getTonelyxProductMap } from '@/data/requests/shop';
import { bundleProductMapsSelector, productSelector } from '@/data/selectors/shop';
import { useAppDispatch, useAppStore } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';

import type { ProductAddress } from './shownCode';
import { isBundle, shownAddress } from './shownCode';
import { useQuizCompletion } from './useQuizCompletion';

/** Loads what the page shows. Other pages of products may be open below, each with a product of its own. */
export function useProduct(address: ProductAddress) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { tonelyx } = useSelector(bundleProductMapsSelector);
  const { code, key } = shownAddress(address, tonelyx);
  const needsMap = isBundle(address) && !code;
  const mapRequest = useOwnRequest(
    useMemo(() => (needsMap ? getTonelyxProductMap() : undefined), [needsMap]),
  );
  const productRequest = useOwnRequest(
    useMemo(() => (code || key ? getProduct({ code, key }) : undefined), [code, key]),
  );
  useQuizCompletion(productRequest.retry);
  const entry = useSelector((state: RootState) => productSelector(state, key, code));

  // Each visit starts with one piece. The shade chosen last time stays.
  useEffect(() => {
    const { product } = productSelector(store.getState(), key, code);
    if (product) dispatch(setProductQty({ code: product.code, qty: 1 }));
  }, [dispatch, store, code, key]);

  return { ...(needsMap ? mapRequest : productRequest), entry, code: entry.product?.code ?? code };
}
