import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AnnouncementDetailsScreen } from './AnnouncementDetailsScreen/AnnouncementDetailsScreen';
import { SurveyWebviewScreen } from './SurveyWebviewScreen/SurveyWebviewScreen';

export const homeScreens = {
  [routes.ANNOUNCEMENT_DETAILS_SCREEN]: () => AnnouncementDetailsScreen,
  [routes.SURVEY_SCREEN]: () => SurveyWebviewScreen,
} satisfies ScreenTable;
