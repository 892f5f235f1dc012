import { useShallow } from 'zustand/react/shallow';

import type { BookingChoices } from './useBookingFlow';
import { useBookingFlow } from './useBookingFlow';

/** Some choices of the booking. A step that read them all would be drawn again in the very tap that leaves it. */
export const useBookingChoices = <Name extends keyof BookingChoices>(...names: Name[]) =>
  useBookingFlow(
    useShallow((flow) =>
      names.reduce((chosen, name) => ({ ...chosen, [name]: flow[name] }), {} as Pick<BookingChoices, Name>),
    ),
  );
