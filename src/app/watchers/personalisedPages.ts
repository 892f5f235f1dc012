import type { PageType } from '@/integrations/personalisation';
import {
  BookingFlowScreenSelectors,
  CrossSellSelectors,
  DashboardSelectors,
  PDPSelectors,
  ShopSelectors,
  ShoppingBagSelectors,
  SubscriptionsSelectors,
  VisitUsSelectors,
} from '@/integrations/personalisation';
import * as routes from '@/navigation/routes';

/** What is chosen for each visitor on a page. */
const pageSelectors: Record<string, Record<string, string>> = {
  [routes.DASHBOARD_SCREEN]: DashboardSelectors,
  [routes.VISIT_US_SCREEN]: VisitUsSelectors,
  [routes.SUBSCRIPTIONS_SCREEN]: SubscriptionsSelectors,
  [routes.SHOP_SCREEN]: ShopSelectors,
  [routes.CROSS_SELL_SCREEN]: CrossSellSelectors,
  [routes.PDP_SCREEN]: PDPSelectors,
  [routes.ScreenIds.BOOKING_FLOW]: BookingFlowScreenSelectors,
  [routes.SHOPPING_BAG_SCREEN]: ShoppingBagSelectors,
};

const pageTypes: Record<string, PageType> = {
  [routes.DASHBOARD_SCREEN]: 'HOMEPAGE',
  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: 'CATEGORY',
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: 'CATEGORY',
  [routes.PDP_SCREEN]: 'PRODUCT',
  [routes.SHOPPING_BAG_SCREEN]: 'CART',
};

export const selectorsOf = (routeName: string) => Object.values(pageSelectors[routeName] ?? {});
export const pageTypeOf = (routeName: string) => pageTypes[routeName] ?? 'OTHER';
