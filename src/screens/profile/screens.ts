import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { ProfileScreen } from './ProfileScreen/ProfileScreen';

export const profileScreens = {
  [routes.PROFILE_SCREEN]: () => ProfileScreen,
} satisfies ScreenTable;
