import { getCancelAppointmentReasons } from '@/data/requests/appointment';

import type { Slice } from '../slice';
import { on } from '../slice';

export const cancelAppointment: Slice<{ cancelReasons: string[] }> = {
  initial: { cancelReasons: [] },
  signOut: 'reset',
  handlers: [
    on(getCancelAppointmentReasons.success, (state, reasons) => {
      state.cancelReasons = reasons;
    }),
  ],
};
