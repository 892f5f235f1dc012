import { useNavigation } from '@react-navigation/native';

import { addToCart } from '@/data/requests/bag';
import { useAction } from '@/data/store/useAction';
import { useSingleRun } from '@/data/store/useSingleRun';
import { go } from '@/navigation/go';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { PLENIVO_PRO_PLUS } from '@/text/productConstants';

const { ID, FREQ, QTY } = PLENIVO_PRO_PLUS;

/** Puts Pro+ for a salon into the bag and opens that. A failure has its toast from the navigator. */
export function useBuyProPlus(onStart: () => void) {
  const navigation = useNavigation();
  const add = useAction(addToCart);
  return useSingleRun(async (locationId: number | undefined) => {
    onStart();
    const outcome = await add.run({ productId: ID, subscription: FREQ, qty: QTY, locationId });
    // Who has moved on meanwhile stays where she is.
    if (outcome.status === 'SUCCESS' && navigation.isFocused()) go(SHOPPING_BAG_SCREEN);
    return outcome;
  });
}
