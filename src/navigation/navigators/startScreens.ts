import * as routes from '../routes';

import type { ScreenTable } from './screens';

/** What customers see first: the slides and the tabs. Their code is there from the start. */
export const startScreens: ScreenTable = {
  [routes.ScreenIds.ONBOARDING_SLIDES_SCREEN]: () => require('@/screens/onboarding/OnboardingSlidesScreen'),
  [routes.SHOP_SCREEN]: () => require('@/screens/shop/ShopScreen'),
  [routes.PROFILE_SCREEN]: () => require('@/screens/profile/ProfileScreen'),
};
