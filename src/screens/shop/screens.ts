import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AllProductsCategoryScreen } from './AllProductsCategoryScreen/AllProductsCategoryScreen';
import { AllProductsTypeScreen } from './AllProductsTypeScreen/AllProductsTypeScreen';
import { CrossSellScreen } from './CrossSellScreen/CrossSellScreen';
import { PDPScreen } from './PDPScreen/PDPScreen';
import { PurchasePanelScreen } from './PurchasePanelScreen/PurchasePanelScreen';

export const shopScreens = {
  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: () => AllProductsCategoryScreen,
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: () => AllProductsTypeScreen,
  [routes.PDP_SCREEN]: () => PDPScreen,
  [routes.PURCHASE_PANEL_SCREEN]: () => PurchasePanelScreen,
  [routes.CROSS_SELL_SCREEN]: () => CrossSellScreen,
} satisfies ScreenTable;
