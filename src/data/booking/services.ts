import type { BookingFlowService, TRSService, TRSServiceAddon } from '@/data/records/salonService';

/** Every service of a salon's list, those inside its groups included. */
const servicesIn = (entries: BookingFlowService[]) =>
  entries.flatMap((entry) => ('services' in entry ? entry.services : [entry]));

/** The service of the first code that the salon offers. */
export function getFirstService(entries: BookingFlowService[], codes: string[]) {
  const services = servicesIn(entries);
  return codes.map((wanted) => services.findLast(({ code }) => code === wanted)).find(Boolean);
}

interface Place {
  groupCode?: string;
  service: TRSService;
  variant?: TRSServiceAddon;
}

/** Where a booked id first stands in the list: it is a service's, or that of a variant offered under one. */
export function placeOf(entries: BookingFlowService[], serviceId: number | null): Place | undefined {
  for (const entry of entries) {
    const groupCode = 'services' in entry ? entry.code : undefined;
    for (const service of servicesIn([entry])) {
      if (service.id === serviceId) return { groupCode, service };
      const variant = service.addons.find(
        ({ id, isAddOnTreatment }) => id === serviceId && !isAddOnTreatment,
      );
      if (variant) return { groupCode, service, variant };
    }
  }
}

/** A variant takes from its service what it doesn't tell itself, such as the picture. */
export function findService(entries: BookingFlowService[], serviceId: number | null): TRSService | undefined {
  const place = placeOf(entries, serviceId);
  return place && { ...place.service, ...place.variant };
}
