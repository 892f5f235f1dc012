/*
 * Ties route names to functions that return the screen's component, so a component is looked up
 * only when its function is called.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { PaymentMethodDetailScreen } from './PaymentMethodDetailScreen/PaymentMethodDetailScreen';
import { PaymentMethodsScreen } from './PaymentMethodsScreen/PaymentMethodsScreen';

export const paymentMethodScreens = {
  [routes.PAYMENT_METHODS_SCREEN]: () => PaymentMethodsScreen,
  [routes.PAYMENT_METHOD_DETAIL]: () => PaymentMethodDetailScreen,
  // A second name for the list screen, written out here and not taken from `routes`.
  PaymentMethods: () => PaymentMethodsScreen,
} satisfies ScreenTable;
