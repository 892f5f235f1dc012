import { useLayoutEffect, useReducer } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import type { BookingFlowService, TRSServiceAddon } from '@/data/records/salonService';
import { useAnalytics } from '@/integrations/analytics';

import { NOTHING_OPEN, serviceListReducer } from './serviceListReducer';

/** What is open in the list of services, at first the one that the booking has, and what each tap in it does. */
export function useServiceList(bookingFlowServices: BookingFlowService[]) {
  const { trackEvent } = useAnalytics();
  const bookedId = useBookingFlow((flow) => flow.serviceId);
  const [open, dispatch] = useReducer(serviceListReducer, NOTHING_OPEN);

  useLayoutEffect(() => {
    if (bookedId !== null) dispatch({ type: 'initFromServiceId', bookingFlowServices, serviceId: bookedId });
  }, [bookingFlowServices, bookedId]);

  return {
    ...open,
    chosenId: open.addonId ?? open.serviceId,

    handleServicesGroupTap(groupCode: string) {
      if (groupCode !== open.groupCode) trackEvent({ eventName: 'SERVICE_STEP_SERVICE_GROUP_SELECTED' });
      dispatch({ type: 'servicesGroup', groupCode });
    },
    handleServiceTap(serviceId: number, groupCode: string | null) {
      if (serviceId !== open.serviceId) trackEvent({ eventName: 'SERVICE_STEP_SERVICE_SELECTED' });
      useBookingFlow.getState().clearAddOnTreatments();
      dispatch({ type: 'service', groupCode, serviceId });
    },
    handleAddonTap(addon: TRSServiceAddon) {
      const { addOnTreatments, addAddOnTreatment, removeAddOnTreatment } = useBookingFlow.getState();
      if (addon.id !== open.addonId) trackEvent({ eventName: 'SERVICE_STEP_ADDON_SELECTED' });
      if (!addon.isAddOnTreatment) dispatch({ type: 'addon', addonId: addon.id });
      else if (addOnTreatments.some(({ id }) => id === addon.id)) removeAddOnTreatment(addon.id);
      else addAddOnTreatment(addon);
    },
  };
}
