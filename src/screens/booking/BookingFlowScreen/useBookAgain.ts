/*
 * Fills the booking flow from an earlier reservation. The id leads to a query, a usable answer
 * starts the copy, and when the service is set the flow jumps to the date.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useSimpleAppointmentById } from '@/data/queries/appointments';
import type { Id } from '@/navigation/parameters';

/** Takes salon, service and treatments from the reservation that a link names, and leads on to the date. True meanwhile. */
export function useBookAgain(reservationId: Id | undefined) {
  // A missing or non-numeric id gives NaN, and NaN and 0 both become undefined: "42" gives 42,
  // "abc" gives undefined.
  const appointmentId = Number(reservationId) || undefined;
  const { simpleReservation: reservation, isGetSimpleAppointmentByIdLoading: isLoading } =
    useSimpleAppointmentById({ appointmentId });
  const sourceId = reservation?.locationId && reservation.service?._id ? appointmentId : undefined;
  const [copiedId, setCopiedId] = useState<number>();

  const copy = useEffectEvent(() => {
    const { setTRSId, setAddOnTreatments, setServiceId, clearTimeSlot } = useBookingFlow.getState();
    clearTimeSlot();
    setTRSId(Number(reservation!.locationId));
    setAddOnTreatments(reservation!.addOnTreatments ?? []);
    return setServiceId(Number(reservation!.service!._id));
  });
  useEffect(() => {
    if (!sourceId) return;
    let isWanted = true;
    copy().then(() => {
      if (!isWanted) return;
      useBookingFlow.getState().jumpTo('date');
      setCopiedId(sourceId);
    });
    // A copy that ends after unmounting or a change of source must neither move the flow nor mark
    // itself as done.
    return () => void (isWanted = false);
  }, [sourceId]);

  return isLoading || (sourceId !== undefined && sourceId !== copiedId);
}
