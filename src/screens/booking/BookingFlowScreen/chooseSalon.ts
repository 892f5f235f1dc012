import { useBookingFlow } from '@/data/booking/useBookingFlow';

/** A time belongs to one salon, and so does the price of a membership: neither comes along. The day stays. */
export function chooseSalon(id: number, isMembershipLeft = false) {
  const flow = useBookingFlow.getState();
  if (isMembershipLeft || flow.isPvProPlusMembershipOptIn) flow.removePvProPlusFromCart();
  if (id !== flow.trsId) flow.clearTimeSlot();
  flow.setTRSId(id);
}
