import { operations } from '@/data/api/operations';
import type { BagAddition } from '@/data/api/operations/shop';
import { typedMutation } from '@/data/queries/typedQuery';
import { AddedToBag } from '@/data/records/shop';
import { notifyAddToCartLegacy } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/requestStatus';

const useAddition = typedMutation(operations.shop.addToCart, AddedToBag);

/** Adds a product to one of the customer's bags. The shop's own, "active", follows in the store. */
export function useAddToCart() {
  const dispatch = useAppDispatch();
  const { mutateAsync, isPending, isSuccess, reset } = useAddition();

  const addToCartMutation = (body: BagAddition) =>
    mutateAsync(body).then(
      (added) => {
        if (body.cartType === 'active') dispatch(notifyAddToCartLegacy(added));
      },
      // The flags tell the screen.
      () => {},
    );
  return {
    addToCartMutation,
    isAddToCartLoading: isPending,
    isAddToCartSuccess: isSuccess,
    resetAddToCart: reset,
  };
}
