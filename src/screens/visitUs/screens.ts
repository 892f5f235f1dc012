import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { LocationSpecificWebviewScreen } from './LocationSpecificWebviewScreen/LocationSpecificWebviewScreen';
import { TRSPackagesWebviewScreen } from './TRSPackagesWebviewScreen/TRSPackagesWebviewScreen';
import { VisitUsScreen } from './VisitUsScreen/VisitUsScreen';

export const visitUsScreens = {
  [routes.VISIT_US_SCREEN]: () => VisitUsScreen,
  [routes.TRS_PACKAGES_WEBVIEW_SCREEN]: () => TRSPackagesWebviewScreen,
  [routes.LOCATION_SPECIFIC_WEBVIEW]: () => LocationSpecificWebviewScreen,
} satisfies ScreenTable;
