import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { getProduct, setProductQty } from '@/data/requests/product';
import { getTonelyxProductMap } from '@/data/requests/shop';
import { productSelector } from '@/data/selectors/shop';
import { useAppDispatch, useAppStore } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { PRODUCT_REPLACEMENTS } from '@/text/productConstants';

import { TONELYX } from './bundle/tonelyx';
import { useBundle } from './bundle/useBundle';
import { useQuizCompletion } from './useQuizCompletion';

interface ProductAddress {
  code?: string;
  /** As in the address of the website's page; wins over the code. */
  key?: string;
}

const successorOf = (code?: string) =>
  code && Object.hasOwn(PRODUCT_REPLACEMENTS, code) ? PRODUCT_REPLACEMENTS[code] : code;

/** Loads what the page shows. Other pages of products may be open below, each with a product of its own. */
export function useProduct(address: ProductAddress) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isBundle = [address.code, address.key].includes(TONELYX.CODE);
  const bundle = useBundle(isBundle);
  const code = isBundle ? bundle?.code : successorOf(address.code);
  const key = isBundle ? undefined : address.key;
  const needsMap = isBundle && !code;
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

  const request = needsMap ? mapRequest : productRequest;
  const isNamed = needsMap || code || key;
  return {
    ...request,
    status: isNamed ? request.status : 'ERROR',
    entry,
    bundle,
    code: entry.product?.code ?? code,
  };
}
