import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';
import { OnboardingSlidesScreen } from '@/screens/onboarding/OnboardingSlidesScreen/OnboardingSlidesScreen';

import { HomeTab } from './HomeTab';
import { ShopTab } from './ShopTab';

/** What customers see first: the slides, home and the shop. Their code is there from the start. */
export const startScreens = {
  [routes.ScreenIds.ONBOARDING_SLIDES_SCREEN]: () => OnboardingSlidesScreen,
  [routes.DASHBOARD_SCREEN]: () => HomeTab,
  [routes.SHOP_SCREEN]: () => ShopTab,
} satisfies ScreenTable;
