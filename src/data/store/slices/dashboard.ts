import { setOpenQuizModal } from '@/data/requests/dashboard';

import type { Slice } from '../slice';
import { on } from '../slice';

export const dashboard: Slice<{ openQuizModal: boolean }> = {
  initial: { openQuizModal: false },
  stored: true,
  signOut: 'reset',
  handlers: [
    on(setOpenQuizModal, (state, isOpen) => {
      state.openQuizModal = isOpen;
    }),
  ],
};
