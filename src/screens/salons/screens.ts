/*
 * Ties two routes to their salon screens through functions that return the component; `satisfies`
 * checks the table but keeps its exact keys.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { ExploreTressarysScreen } from './ExploreTressarysScreen/ExploreTressarysScreen';
import { TRSLocationsScreen } from './TRSLocationsScreen/TRSLocationsScreen';

export const salonScreens = {
  [routes.TRS_LOCATIONS_SCREEN]: () => TRSLocationsScreen,
  [routes.PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN]: () => ExploreTressarysScreen,
} satisfies ScreenTable;
