import { useOutcomeToast } from '@/components/Toast';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import type { TRSService } from '@/data/records/salonService';
import { useAnalytics } from '@/integrations/analytics';
import { formatPriceDecimals } from '@/text/prices';
import { strings } from '@/text/strings';

import { TRSServiceAddonCard } from './TRSServiceAddonCard';

export function PlenivoProPlusAddonCard({
  title,
  description,
  price,
}: NonNullable<TRSService['pvProPlusAddon']>) {
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const isOptIn = useBookingFlow((flow) => flow.isPvProPlusMembershipOptIn);
  const isLoading = useBookingFlow((flow) => flow.isPvProPlusLoading);

  async function toggle() {
    const { addPvProPlusToCart, removePvProPlusFromCart } = useBookingFlow.getState();
    if (!isOptIn) trackEvent({ eventName: 'PRO_PLUS_ADDON_TAP' });
    report(await (isOptIn ? removePvProPlusFromCart() : addPvProPlusToCart()));
  }

  return (
    <TRSServiceAddonCard
      title={title}
      description={description}
      price={strings.formatString(strings.PVPROPLUS_ADDON_CARD.price, formatPriceDecimals(price))}
      isSelected={isOptIn}
      isBusy={isLoading}
      onTap={toggle}
    />
  );
}
