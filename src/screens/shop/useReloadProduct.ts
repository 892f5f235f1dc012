import { useStore } from 'react-redux';

import { getProduct, setProductQty } from '@/data/requests/product';
import { productSelector } from '@/data/selectors/shop';
import { useAppDispatch } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';

/** Asks for a product again. The shade and the quantity that the customer chose stay. */
export function useReloadProduct(code: string) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return async () => {
    const { qty = 1 } = productSelector(store.getState(), null, code);
    await dispatch(getProduct({ code }));
    dispatch(setProductQty({ code, qty }));
  };
}
