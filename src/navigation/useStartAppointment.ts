import { useAnalytics } from '@/integrations/analytics';

import { go } from './go';
import { useNavigationWithGuest } from './useNavigationWithGuest';

/** Opens the booking from its first step. */
export function useStartAppointment() {
  const { trackEvent } = useAnalytics();
  return useNavigationWithGuest((isAnother?: boolean) => {
    trackEvent({ eventName: isAnother ? 'BOOK_ANOTHER_APPOINTMENT' : 'BOOK_APPOINTMENT' });
    go('BookingFlow');
  });
}
