import { operations } from '@/data/api/operations';
import type { BagAddition } from '@/data/api/operations/shop';
import { typedMutation } from '@/data/queries/typedQuery';
import { AddedToBag } from '@/data/records/shop';
import { notifyAddToCartLegacy } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';

const useAddition = typedMutation(operations.shop.addToCart, AddedToBag);

/** Adds a product to one of the customer's bags. The shop's own, "active", follows in the store. */
export function useAddToCart() {
  const dispatch = useAppDispatch();
  const { run, isRunning, outcome, reset } = useAddition();

  const addToCartMutation = async (body: BagAddition) => {
    const { status, result } = await run(body);
    if (status === 'SUCCESS' && body.cartType === 'active') dispatch(notifyAddToCartLegacy(result));
  };
  return {
    addToCartMutation,
    isAddToCartLoading: isRunning,
    isAddToCartSuccess: outcome?.status === 'SUCCESS',
    resetAddToCart: reset,
  };
}
