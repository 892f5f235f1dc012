/*
 * Turns an appointment into the handlers of its card and holds whether the salon sheet is open.
 * Each handler reports an event named after the tab and the action, and opens the sheet, the map
 * or another screen.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import type { UpcomingAppointment } from '@/data/records/appointment';
import { useAnalytics } from '@/integrations/analytics';
import { goToAppointmentDetailsScreen } from '@/navigation/goToAppointmentDetailsScreen';
import { DASHBOARD_SCREEN } from '@/navigation/routes';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { openNativeMap } from '@/platform/nativeMap';

type Action = 'OPEN_MAPS' | 'BOOK_FROM_LOCATION' | 'LOCATION_CTA' | 'DETAILS';

/** What an appointment's card can do. Each tab reports it under names of its own. */
export function useUpcomingAppointment({ appointment }: { appointment: UpcomingAppointment }) {
  const { id, locationId, locationName, locationCoordinates } = appointment;
  // Any route but the dashboard counts as VISIT_US, so a card put on a third screen would report
  // under that name.
  const origin = useRoute().name === DASHBOARD_SCREEN ? 'HOME' : 'VISIT_US';
  const { trackEvent } = useAnalytics();
  const { goToServiceStep } = useRebookAppointment();
  const [isModalOpen, setIsModalOpen] = useState(false);

  // On the dashboard, a tap on the address is reported as HOME_UPCOMING_APPT_LOCATION_CTA.
  const track = (action: Action) => trackEvent({ eventName: `${origin}_UPCOMING_APPT_${action}` });
  return {
    isModalOpen,
    setIsModalOpen,
    handleLocationTap() {
      setIsModalOpen(true);
      track('LOCATION_CTA');
    },
    openNativeMaps() {
      // This stands before the report, so OPEN_MAPS counts only the taps that go on to the map.
      if (!locationCoordinates?.lat || !locationCoordinates.lon) return;
      track('OPEN_MAPS');
      openNativeMap({ name: locationName, coordinates: locationCoordinates });
    },
    handleBookTap() {
      track('BOOK_FROM_LOCATION');
      goToServiceStep(locationId);
    },
    goToAppointmentDetails() {
      track('DETAILS');
      goToAppointmentDetailsScreen(id);
    },
  };
}
