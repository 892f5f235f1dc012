import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { ChangeFrequencyScreen } from './ChangeFrequencyScreen/ChangeFrequencyScreen';

export const subscriptionScreens = {
  [routes.CHANGE_FREQUENCY_SCREEN]: () => ChangeFrequencyScreen,
} satisfies ScreenTable;
