import { useEffect } from 'react';

import { Button } from '@/components/Button';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

/** Busy while the choice is being stored, and while the membership goes in or out. */
export function ServiceContinueButton({ isPending, onTap }: { isPending: boolean; onTap: () => void }) {
  const { trackEvent } = useAnalytics();
  const isMembershipChanging = useBookingFlow((flow) => flow.isPvProPlusLoading);
  useEffect(() => trackEvent({ eventName: 'SERVICE_STEP_CONTINUE_RENDERED' }), [trackEvent]);

  return (
    <Button
      large
      title={strings.COMMON.continue}
      loading={isPending || isMembershipChanging}
      onPress={() => {
        trackEvent({ eventName: 'SERVICE_STEP_CONTINUE_TAP' });
        onTap();
      }}
    />
  );
}
