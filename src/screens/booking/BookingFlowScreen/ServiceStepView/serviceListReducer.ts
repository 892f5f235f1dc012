import { placeOf } from '@/data/booking/services';
import type { BookingFlowService } from '@/data/records/salonService';

/** What is open in the list. The booking learns of it only when the customer continues. */
interface ServiceListState {
  groupCode: string | null;
  serviceId: number | null;
  /** The chosen variant of that service. */
  addonId: number | null;
}

type ServiceListAction =
  | { type: 'initFromServiceId'; bookingFlowServices: BookingFlowService[]; serviceId: number }
  | { type: 'servicesGroup'; groupCode: string }
  | { type: 'service'; groupCode: string | null; serviceId: number }
  | { type: 'addon'; addonId: number };

export const NOTHING_OPEN: ServiceListState = { groupCode: null, serviceId: null, addonId: null };

export function serviceListReducer(state: ServiceListState, action: ServiceListAction): ServiceListState {
  switch (action.type) {
    case 'initFromServiceId': {
      if (action.serviceId === state.serviceId || action.serviceId === state.addonId) return state;
      const {
        groupCode = null,
        service,
        variant,
      } = placeOf(action.bookingFlowServices, action.serviceId) ?? {};
      return { groupCode, serviceId: service?.id ?? null, addonId: variant?.id ?? null };
    }
    case 'servicesGroup':
      return action.groupCode === state.groupCode ? state : { ...NOTHING_OPEN, groupCode: action.groupCode };
    case 'service': {
      if (action.serviceId === state.serviceId) return state;
      const groupCode = action.groupCode === state.groupCode ? state.groupCode : null;
      return { groupCode, serviceId: action.serviceId, addonId: null };
    }
    case 'addon':
      return { ...state, addonId: action.addonId === state.addonId ? null : action.addonId };
  }
}
