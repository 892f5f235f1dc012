import type { ListedSalon, SalonsByRegion } from '@/data/records/salon';
import * as requests from '@/data/requests/salon';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface TressaryState {
  tressarys: SalonsByRegion;
  preferredLocation: ListedSalon | null;
}

export const tressary: Slice<TressaryState> = {
  initial: { tressarys: {}, preferredLocation: null },
  stored: true,
  signOut: 'reset',
  handlers: [
    on(requests.getTressarys.success, (state, tressarys) => {
      const isPreferred = ({ _id }: ListedSalon) => _id === state.preferredLocation?._id;
      const renewed = Object.values(tressarys).flat().find(isPreferred);
      state.tressarys = tressarys;
      if (renewed) state.preferredLocation = renewed;
    }),
    on(requests.setPreferredLocation, (state, salon) => {
      state.preferredLocation = salon;
    }),
  ],
};
