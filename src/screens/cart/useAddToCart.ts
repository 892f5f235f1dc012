import { addToCartQuietly } from '@/data/requests/bag';
import { useAction } from '@/data/store/useAction';

/** Adds a product to one of the customer's bags. The shop's own, "active", follows in the store. */
export function useAddToCart() {
  const { run, isRunning, outcome, reset } = useAction(addToCartQuietly);
  return {
    addToCartMutation: run,
    isAddToCartLoading: isRunning,
    isAddToCartSuccess: outcome?.status === 'SUCCESS',
    resetAddToCart: reset,
  };
}
