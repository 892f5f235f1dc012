import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useMembershipCart } from '@/data/queries/booking';

/** A time belongs to one salon, and so does the price of a membership: neither comes along. The day stays. */
export function useChooseSalon() {
  const { selectedMembership } = useMembershipCart();
  return (id: number) => {
    const flow = useBookingFlow.getState();
    if (selectedMembership || flow.isPvProPlusMembershipOptIn) flow.removePvProPlusFromCart();
    if (id !== flow.trsId) flow.clearTimeSlot();
    flow.setTRSId(id);
  };
}
