import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/navigation/parameters';
import type { DASHBOARD_SCREEN } from '@/navigation/routes';

/** The self check-in that a link asks for: once for each link, until it is closed. */
export function useCheckInLink(
  { navigation, route }: ScreenProps<typeof DASHBOARD_SCREEN>,
  onAsked: () => void,
) {
  const [locationId, setLocationId] = useState<number>();
  const linked = Number(route.params?.locationId);
  if (linked > 0 && linked !== locationId) setLocationId(linked);

  useEffect(() => {
    if (!(linked > 0)) return;
    onAsked();
    navigation.setParams({ locationId: undefined });
  }, [linked, navigation, onAsked]);

  return locationId ? { locationId, onClose: () => setLocationId(undefined) } : undefined;
}
