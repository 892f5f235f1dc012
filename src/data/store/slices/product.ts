import * as requests from '@/data/requests/product';

import type { ResultOf } from '../requestAction';
import type { Slice } from '../slice';
import { on } from '../slice';

export type ProductEntry = ResultOf<typeof requests.getProduct> & {
  qty: number;
  selectedProduct?: requests.ShownProduct;
};

export interface ProductState {
  activeProductCode?: string;
  products: Record<string, ProductEntry | undefined>;
  /** Codes by URL key. */
  keys: Record<string, string | undefined>;
}

export const product: Slice<ProductState> = {
  initial: { products: {}, keys: {} },
  signOut: 'reset',
  handlers: [
    on(requests.getProduct.success, (state, loaded) => {
      const { code } = loaded.product;
      const held = state.products[code];
      // Of what is held only the customer's choices stay: a fact that the answer lacks no longer holds.
      state.products[code] = {
        ...loaded,
        selectedProduct: held?.selectedProduct ?? loaded.product,
        qty: held?.qty ?? 1,
      };
      if (loaded.key) state.keys[loaded.key] = code;
    }),
    on(requests.resetProductSelection, ({ products }, code) => {
      const entry = products[code];
      if (!entry) return;
      entry.qty = 1;
      delete entry.selectedProduct;
    }),
    on(requests.setProductQty, ({ products }, { code, qty }) => {
      if (products[code]) products[code].qty = qty;
    }),
    on(requests.setSelectedProduct, ({ products }, { code, selectedProduct }) => {
      if (products[code]) products[code].selectedProduct = selectedProduct;
    }),
    on(requests.setCurrentProductCode, (state, code) => {
      state.activeProductCode = code;
    }),
  ],
};
