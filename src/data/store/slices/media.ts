import type { MediaObjects } from '@/data/api/operations/settings';
import { getMediaObjects } from '@/data/requests/settings';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface MediaState {
  mediaObjects: MediaObjects;
}

export const media: Slice<MediaState> = {
  initial: { mediaObjects: {} },
  signOut: 'keep',
  handlers: [
    on(getMediaObjects.success, (state, objects) => {
      Object.assign(state.mediaObjects, objects);
    }),
  ],
};
