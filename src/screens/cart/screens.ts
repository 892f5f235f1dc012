import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { ShoppingBagScreen } from './ShoppingBagScreen/ShoppingBagScreen';

export const cartScreens = {
  [routes.SHOPPING_BAG_SCREEN]: () => ShoppingBagScreen,
} satisfies ScreenTable;
