/*
 * Decides what a tap on Continue does in the date step and keeps whether the edit question is
 * open. The tap holds the slot, then either opens the question or calls proceed, which is also the
 * sheet's own continue action.
 */
import { isSameDay } from 'date-fns';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useAppointmentById } from '@/data/queries/appointments';
import { useUserData } from '@/data/queries/customer';
import type { Tressary } from '@/data/records/salon';
import { getSubscriptions } from '@/data/requests/subscription';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import { useAppDispatch } from '@/data/store/hooks';
import { go } from '@/navigation/go';
import { onSalonClock } from '@/text/dates';

import { useHoldTimeSlot } from '../useHoldTimeSlot';

/**
 * Holds the chosen time and leads on. An edit that lands on another day is asked about first, and who books her roots
 * without the top membership is offered it on the way to the review.
 */
export function useContinueFromDate(salon: Tressary | undefined) {
  const dispatch = useAppDispatch();
  const holdTimeSlot = useHoldTimeSlot();
  const editAppointmentId = useBookingFlow((flow) => flow.editAppointmentId);
  const edited = useAppointmentById({ appointmentId: editAppointmentId }).enrichedReservation?.reservation;
  const subscriptions = useSelector(subscriptionsSelector);
  const { userData } = useUserData();
  // Either source is enough. While neither has loaded, the customer counts as a non-member.
  const isMember = Boolean(subscriptions?.plenivoProPlusMembership || userData?.isPlenivoProPlus);
  const [isAsking, setAsking] = useState(false);

  // void discards what dispatch returns, because React would take a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(getSubscriptions()), [dispatch]);

  function proceed() {
    // Read at the moment of the tap, so the latest choices count and not those of the last render.
    const { serviceCode, isPvProPlusMembershipOptIn, jumpTo } = useBookingFlow.getState();
    // A membership already opted into for this booking counts too, so it isn't offered twice.
    const needsTopTier = serviceCode?.includes('roots') && !isMember && !isPvProPlusMembershipOptIn;
    setAsking(false);
    if (needsTopTier) go('PlenivoProPlusPurchase', { selectedLocation: salon });
    else jumpTo('review');
  }

  function handleContinueTap() {
    holdTimeSlot();
    // Without an edited appointment this is falsy and the flow goes straight on. Moving from May 3
    // at 10:00 to May 3 at 15:00 doesn't ask; moving to May 4 does.
    const isAnotherDay =
      edited?.startsAt &&
      !isSameDay(useBookingFlow.getState().selectedDate, onSalonClock(edited.startsAt, edited.startTime));
    if (isAnotherDay) setAsking(true);
    else proceed();
  }

  return {
    handleContinueTap,
    editSheet: { edited, isVisible: isAsking, onDismiss: () => setAsking(false), onContinue: proceed },
  };
}
