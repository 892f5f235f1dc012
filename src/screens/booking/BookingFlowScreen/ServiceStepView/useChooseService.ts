import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { getSingleBookingDayInfo } from '@/data/queries/booking';
import type { BookingFlowServicesResponse } from '@/data/records/booking';
import { bookingFlowSteps } from '@/data/records/booking';
import { useSingleRun } from '@/data/store/useSingleRun';
import { onSalonClock } from '@/text/dates';

import { useHoldTimeSlot } from '../useHoldTimeSlot';

type EditedService = NonNullable<BookingFlowServicesResponse['editService']>;

interface Choice {
  serviceId: number;
  includesGlintly?: boolean | null;
  /** Its appointment keeps day and time if the new service can be had then. */
  editService?: EditedService | null;
}

/** False once the customer has gone to another step, or the booking has ended. */
function isStillChosen(serviceId: number) {
  const flow = useBookingFlow.getState();
  return flow.serviceId === serviceId && bookingFlowSteps[flow.step] === 'service';
}

async function findOwnSlot(startTime: string, day: Date) {
  const { trsId, serviceId, editAppointmentId: reservationId } = useBookingFlow.getState();
  const diary = await getSingleBookingDayInfo({ trsId, serviceId, reservationId }, day).catch(
    () => undefined,
  );
  return diary?.timeSlots.find(({ time }) => time === startTime);
}

/** Stores a service and then moves on: to the date, or for an edit whose time is still to be had, to the review. */
export function useChooseService() {
  const holdTimeSlot = useHoldTimeSlot();

  async function choose({ serviceId, includesGlintly = null, editService }: Choice) {
    const flow = useBookingFlow.getState();
    flow.setIncludesGlintly(includesGlintly);
    flow.clearTimeSlot();
    await flow.setServiceId(serviceId);
    const ownDay = editService && onSalonClock(editService.startsAt, editService.startTime);
    const slot = ownDay && isStillChosen(serviceId) && (await findOwnSlot(editService.startTime, ownDay));
    if (!isStillChosen(serviceId)) return;
    if (!slot) return flow.jumpTo('date');
    flow.setSelectedDate(ownDay);
    flow.setSelectedTimeSlot(slot);
    holdTimeSlot();
    flow.jumpTo('review');
  }

  const { run, isRunning } = useSingleRun(async (choice: Choice) => ({
    status: 'SUCCESS' as const,
    result: await choose(choice),
  }));
  return { chooseService: run, isContinuePending: isRunning };
}
