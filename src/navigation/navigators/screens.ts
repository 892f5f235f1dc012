import type { ComponentType } from 'react';

import type { RouteName } from '../routeTree';
import * as routes from '../routes';

/** The screen behind each route: the default export of its module, which loads when the screen first opens. */
export const screens: Partial<Record<RouteName, () => Promise<{ default: ComponentType<any> }>>> = {
  [routes.ScreenIds.ONBOARDING_SLIDES_SCREEN]: () => import('@/screens/onboarding/OnboardingSlidesScreen'),
  [routes.AUTHENTICATION_SCREEN]: () => import('@/screens/authentication/AuthenticationScreen'),
  [routes.FORGOT_PASSWORD_SCREEN]: () => import('@/screens/authentication/ForgotPasswordScreen'),
  [routes.LOGIN_WITH_LINK_SCREEN]: () => import('@/screens/authentication/LoginWithLinkScreen'),
  [routes.ONE_TIME_AUTHENTICATION_SCREEN]: () => import('@/screens/authentication/OneTimeAuthScreen'),
  [routes.SHOP_SCREEN]: () => import('@/screens/shop/ShopScreen'),
  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: () =>
    import('@/screens/shop/productLists/AllProductsCategoryScreen'),
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: () => import('@/screens/shop/productLists/AllProductsTypeScreen'),
  [routes.PURCHASE_PANEL_SCREEN]: () => import('@/screens/shop/PurchasePanel/PurchasePanelScreen'),
  [routes.CROSS_SELL_SCREEN]: () => import('@/screens/shop/CrossSell/CrossSellScreen'),
  [routes.SHOPPING_BAG_SCREEN]: () => import('@/screens/cart/ShoppingBagScreen'),
  [routes.CHANGE_FREQUENCY_SCREEN]: () => import('@/screens/subscriptions/ChangeFrequencyScreen'),
  [routes.PDP_SCREEN]: () => import('@/screens/shop/ProductPage'),
  [routes.PROFILE_SCREEN]: () => import('@/screens/profile/ProfileScreen'),
};
