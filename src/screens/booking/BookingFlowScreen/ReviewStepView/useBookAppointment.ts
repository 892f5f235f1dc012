import { useOutcomeToast, useShowToast } from '@/components/Toast';
import { operations } from '@/data/api/operations';
import type { NamedMembership } from '@/data/booking/membershipCart';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useUserData } from '@/data/queries/customer';
import { renewQueries } from '@/data/queries/queryCache';
import type { AppointmentTotals } from '@/data/records/booking';
import { bookAppointment } from '@/data/requests/booking';
import { getUserData } from '@/data/requests/session';
import { blockedTimeSlotSelector, holdKeyFor } from '@/data/selectors/booking';
import { useAppStore } from '@/data/store/hooks';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { useDYEvent } from '@/integrations/personalisation';
import { go } from '@/navigation/go';
import { toCalDate } from '@/text/dates';

/** How the customer came into the flow; only analytics cares. */
export interface BookingOrigin {
  reschedule?: boolean;
  fromBackies?: boolean;
}

interface ReviewEntries {
  totals: AppointmentTotals;
  membership: NamedMembership;
  paymentMethodId?: number;
}

/** Sends the booking as it stands in the store, and opens the confirmation. */
export function useBookAppointment({ reschedule, fromBackies }: BookingOrigin) {
  const store = useAppStore();
  const { run, isRunning } = useAction(bookAppointment);
  const { userData } = useUserData();
  const { trackEvent } = useAnalytics();
  const { trackDYEvent } = useDYEvent();
  const report = useOutcomeToast();
  const { hideToast } = useShowToast();

  function welcomeMember() {
    trackEvent({ eventName: 'BOOKING_PRO_PLUS_PURCHASE' });
    const { customer, subscription } = operations;
    renewQueries(customer.getUserData, subscription.getSubscriptions, subscription.getSubscriptionDetails);
    store.dispatch(getUserData());
  }

  async function handleBookAppointment({ totals, membership, paymentMethodId }: ReviewEntries) {
    const flow = useBookingFlow.getState();
    const { trsId: locationId, serviceId, selectedTimeSlot: timeSlot } = flow;
    // A reschedule reaches the review without a time.
    if (locationId === null || serviceId === null || !timeSlot) return flow.jumpTo('date');

    const visit = { locationId, serviceId, date: Number(toCalDate(flow.selectedDate)), timeSlot };
    const treatments = flow.addOnTreatments.map(({ id }) => id);
    flow.setTotals(totals);
    // The error of an earlier try must not stand over this one's success.
    hideToast();
    const outcome = await run({
      ...visit,
      includesGlintly: flow.includesGlintly,
      promos: flow.promotionsCodes,
      holdKey: holdKeyFor(blockedTimeSlotSelector(store.getState()), visit),
      appointmentId: flow.rescheduleAppointmentId ?? flow.editAppointmentId,
      addOnTreatments: treatments,
      phoneMobile: flow.phone || userData?.phoneMobile || userData?.phoneMain,
      addOnTreatmentsIds: treatments,
      paymentMethodId,
      membership,
    });
    if (!report(outcome)) return;

    if (!reschedule) trackEvent({ eventName: 'APPOINTMENT_BOOKING' });
    if (fromBackies) trackEvent({ eventName: 'BACKIES_APPT_BOOKED' });
    if (membership) welcomeMember();
    go('AppointmentConfirmation');
    trackDYEvent({ name: 'trsAppointmentCreate' });
  }

  return { handleBookAppointment, isLoading: isRunning };
}
