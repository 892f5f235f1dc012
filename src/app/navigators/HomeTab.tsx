import type { ScreenProps } from '@/navigation/parameters';
import type { DASHBOARD_SCREEN } from '@/navigation/routes';
import { DashboardScreen } from '@/screens/home/DashboardScreen/DashboardScreen';

import { loadLaterCode } from './laterCode';

const loadLaterParts = async () => (await loadLaterCode()).parts.restOfHome();

/** The home tab is there from the start, but what lies below its first screen comes with the later screens. */
export const HomeTab = (props: ScreenProps<typeof DASHBOARD_SCREEN>) => (
  <DashboardScreen {...props} loadLaterParts={loadLaterParts} />
);
