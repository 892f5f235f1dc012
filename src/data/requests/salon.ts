/*
 * Requests for salons, their waitlist and the question to a colorist, along with the customer's
 * preferred salon. They hand on the answer's data; only the list of salons names a check for it.
 */
import { TressaryService } from '@/data/api/services';
import { filledRecord } from '@/data/records/fields';
import type { ListedSalon, SalonsByRegion } from '@/data/records/salon';
import { dataOf, plainAction, requestAction } from '@/data/store/requestAction';

/**
 * An empty record fails the request instead of passing for a country without salons.
 */
export const getTressarys = requestAction(
  'GET_TRESSARYS',
  dataOf<void, SalonsByRegion>(TressaryService.getAllTressarys, filledRecord),
);
export const askColoristToAddProduct = requestAction(
  'ASK_PRODUCT',
  dataOf(TressaryService.askColoristToAddProduct),
);
export const addToNewTressaryWaitlist = requestAction(
  'ADD_TO_NEW_TRESSARY_WAITLIST',
  dataOf(TressaryService.addToWaitlist),
  { leavingWaits: true },
);
export const getTressaryInitialData = requestAction(
  'GET_TRESSARY_INITIAL_DATA',
  dataOf(TressaryService.getTressaryInitialData),
);

export const setPreferredLocation = plainAction<ListedSalon | null>('SET_PREFERRED_LOCATION');
