import type { ComponentType } from 'react';

import type { RouteName } from '../routeTree';
import * as routes from '../routes';

export type ScreenTable = Partial<Record<RouteName, () => { default: ComponentType<any> }>>;

/**
 * The module behind each route; its default export is the screen. What isn't in `startScreens` belongs here. Browsers
 * load all of these together, after the start. (With an `import()` each, whatever two screens share would move into the
 * start, which would grow with every screen.)
 */
export const screens: ScreenTable = {
  [routes.AUTHENTICATION_SCREEN]: () => require('@/screens/authentication/AuthenticationScreen'),
  [routes.FORGOT_PASSWORD_SCREEN]: () => require('@/screens/authentication/ForgotPasswordScreen'),
  [routes.LOGIN_WITH_LINK_SCREEN]: () => require('@/screens/authentication/LoginWithLinkScreen'),
  [routes.ONE_TIME_AUTHENTICATION_SCREEN]: () => require('@/screens/authentication/OneTimeAuthScreen'),
  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: () =>
    require('@/screens/shop/productLists/AllProductsCategoryScreen'),
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: () => require('@/screens/shop/productLists/AllProductsTypeScreen'),
  [routes.PURCHASE_PANEL_SCREEN]: () => require('@/screens/shop/PurchasePanel/PurchasePanelScreen'),
  [routes.CROSS_SELL_SCREEN]: () => require('@/screens/shop/CrossSell/CrossSellScreen'),
  [routes.SHOPPING_BAG_SCREEN]: () => require('@/screens/cart/ShoppingBagScreen'),
  [routes.CHANGE_FREQUENCY_SCREEN]: () => require('@/screens/subscriptions/ChangeFrequencyScreen'),
  [routes.PDP_SCREEN]: () => require('@/screens/shop/ProductPage'),
};

/** The page of all controls, which no route leads to. */
export const loadKit = () => require('@/screens/kit');
