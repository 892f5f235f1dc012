import { addToCartQuietly } from '@/data/requests/bag';
import { useAction } from '@/data/store/useAction';

/** Adds a product to one of the customer's bags. The shop's own, "active", follows in the store. */
export function useAddToCart() {
  const { run, isRunning } = useAction(addToCartQuietly);
  return { addToCartMutation: run, isAddToCartLoading: isRunning };
}
