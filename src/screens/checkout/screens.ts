/*
 * Pairs each checkout route name with a function that returns its screen component, and
 * `satisfies` checks the pairs against `ScreenTable` without widening their types.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { CheckoutCompleteScreen } from './CheckoutCompleteScreen/CheckoutCompleteScreen';
import { CheckoutWebviewScreen } from './CheckoutWebviewScreen/CheckoutWebviewScreen';

export const checkoutScreens = {
  [routes.CHECKOUT_WEBVIEW_SCREEN]: () => CheckoutWebviewScreen,
  [routes.CHECKOUT_COMPLETE_SCREEN]: () => CheckoutCompleteScreen,
} satisfies ScreenTable;
