/*
 * Maps the shop's routes to the screens that they show. The keys are the route constants
 * themselves, so a renamed route value needs no change here. Each value is a function that returns
 * its component, so the component is looked up when the function is called and not when the table
 * is built.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AllProductsByTypeScreen } from './AllProductsByTypeScreen/AllProductsByTypeScreen';
import { AllProductsCategory } from './AllProductsCategory/AllProductsCategory';
import { ChromellesWebviewScreen } from './ChromellesWebviewScreen/ChromellesWebviewScreen';
import { CrossSellScreen } from './CrossSellScreen/CrossSellScreen';
import { FilterReviewsScreen } from './FilterReviewsScreen/FilterReviewsScreen';
import { FreeGiftSelectScreen } from './FreeGiftSelectScreen/FreeGiftSelectScreen';
import { GiftCardWebviewScreen } from './GiftCardWebviewScreen/GiftCardWebviewScreen';
import { PDPScreen } from './PDPScreen/PDPScreen';
import { ProductReviewWebviewScreen } from './ProductReviewWebviewScreen/ProductReviewWebviewScreen';
import { PurchasePanelScreen } from './PurchasePanelScreen/PurchasePanelScreen';
import { ReviewsScreen } from './ReviewsScreen/ReviewsScreen';
import { ShopGlintlyWebviewScreen } from './ShopGlintlyWebviewScreen/ShopGlintlyWebviewScreen';

/**
 * The satisfies check holds the table to ScreenTable but keeps the exact keys in its type. An
 * entry must return the component itself, not an element of it. Two constants with the same value
 * would not fail here: the later entry would win.
 */
export const shopScreens = {
  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: () => AllProductsCategory,
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: () => AllProductsByTypeScreen,
  [routes.PDP_SCREEN]: () => PDPScreen,
  [routes.PURCHASE_PANEL_SCREEN]: () => PurchasePanelScreen,
  [routes.CROSS_SELL_SCREEN]: () => CrossSellScreen,
  [routes.REVIEWS_SCREEN]: () => ReviewsScreen,
  [routes.FILTER_REVIEWS_SCREEN]: () => FilterReviewsScreen,
  [routes.FREE_GIFT_SELECT_SCREEN]: () => FreeGiftSelectScreen,
  [routes.GIFTCARD_WEBVIEW_SCREEN]: () => GiftCardWebviewScreen,
  [routes.CHROMELLES_SCREEN]: () => ChromellesWebviewScreen,
  [routes.SHOP_GLINTLY_WEBVIEW_SCREEN]: () => ShopGlintlyWebviewScreen,
  [routes.PRODUCT_REVIEW_WEBVIEW]: () => ProductReviewWebviewScreen,
} satisfies ScreenTable;
