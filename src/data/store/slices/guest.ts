import { generateGuestId, loginWithApple, loginWithEmail } from '@/data/requests/session';
import { randomUuid } from '@/platform/randomUuid';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface GuestState {
  /** Names this installation, whoever uses it. */
  id: string | null;
  guestEmail?: string | null;
}

export const guest: Slice<GuestState> = {
  initial: { id: null, guestEmail: null },
  stored: true,
  signOut: 'keep',
  handlers: [
    on(generateGuestId, (state) => {
      state.id = randomUuid();
    }),
    on(
      [loginWithEmail.success, loginWithApple.success],
      (state, { customer }: { customer?: { email?: string } }) => {
        state.guestEmail = customer?.email;
      },
    ),
  ],
};
