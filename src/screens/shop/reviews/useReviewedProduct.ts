import { useSelector } from 'react-redux';

import type { RootState } from '@/data/store/state';

/** The shade on show on the product page below. */
export const useReviewedProduct = () =>
  useSelector(({ product: { products, activeProductCode = '' } }: RootState) => {
    const entry = products[activeProductCode];
    return entry?.selectedProduct ?? entry?.product;
  });
