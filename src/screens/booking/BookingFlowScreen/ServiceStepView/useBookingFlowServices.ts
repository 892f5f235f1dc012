import { z } from 'zod';

import { getFirstService } from '@/data/booking/services';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useSalonServices } from '@/data/queries/booking';
import { hasFailed } from '@/data/queries/typedQuery';
import type { BookingFlowService, TRSFeaturedService } from '@/data/records/salonService';
import { BookingFlowScreenSelectors, useDYChoice } from '@/integrations/personalisation';

const DYServiceStep = z.object({
  featuredServices: z.array(z.object({ code: z.string(), promoMessage: z.string() })),
});

const NONE: BookingFlowService[] = [];

/** The services of the booking's salon. Those that personalisation features take the place of the salon's own choice. */
export function useBookingFlowServices() {
  const trsId = useBookingFlow((flow) => flow.trsId);
  const editAppointmentId = useBookingFlow((flow) => flow.editAppointmentId);
  const query = useSalonServices(trsId, editAppointmentId);
  const { data, isLoading, isFetching, refetch } = query;
  const personalised = useDYChoice(BookingFlowScreenSelectors.SERVICES_STEP, DYServiceStep)?.featuredServices;
  const allServices = data?.allServices ?? NONE;

  const featuredServices: TRSFeaturedService[] = personalised?.length
    ? personalised.flatMap(({ code, promoMessage }) => {
        const service = getFirstService(allServices, [code]);
        return service ? [{ ...service, promoMessage }] : [];
      })
    : (data?.featuredServices ?? []);

  return {
    allServices,
    featuredServices,
    editService: data?.editService,
    isBookingFlowServicesLoading: isLoading,
    isBookingFlowServicesError: !data && hasFailed(query),
    isBookingFlowServicesRefetching: isFetching,
    refetchBookingFlowServices: refetch,
  };
}
