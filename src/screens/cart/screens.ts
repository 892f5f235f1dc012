/*
 * Maps each of the cart's route names to a function that returns its screen component, checked
 * against the shared table type.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { BOPISScreen } from './BOPISScreen/BOPISScreen';
import { ShoppingBagScreen } from './ShoppingBagScreen/ShoppingBagScreen';

export const cartScreens = {
  [routes.SHOPPING_BAG_SCREEN]: () => ShoppingBagScreen,
  [routes.BOPIS_SCREEN]: () => BOPISScreen,
} satisfies ScreenTable;
