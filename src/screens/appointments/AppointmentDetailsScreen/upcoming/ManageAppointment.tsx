/*
 * Puts a button into the header that opens a sheet of choices for the appointment, and runs the
 * one that is picked. manageRules decides which choices there are and whether it is late. A late
 * move goes through a warning first, and accepting that runs the same function as an early move.
 */
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { ActionSheet } from '@/components/BottomSheet';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { CANCEL_APPOINTMENT_SCREEN } from '@/navigation/routes';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { strings } from '@/text/strings';

import { sameVisitAs } from '../../visitFacts';
import type { AppointmentViewProps } from '../view';

import { NavButton } from './NavButton';
import { RescheduleModal } from './RescheduleModal';
import type { ManageChoice } from './manageRules';
import { manageRules } from './manageRules';

/** The header's button with the ways to move, edit or cancel an appointment. */
export function ManageAppointment({ appointment: record }: AppointmentViewProps) {
  const flags = useSelector(featureFlagsSelector);
  const { trackEvent } = useAnalytics();
  const { goToDateLocation, goToServiceStep } = useRebookAppointment();
  const [isOpen, setIsOpen] = useState(false);
  const [isWarning, setIsWarning] = useState(false);
  const { _id: appointmentId, service } = record.appointment;
  const isSheerflare = service?.isSheerflare;

  // The plain id counts only when _id is null or undefined.
  const serviceId = service?._id ?? service?.id;
  // Also the warning's accept handler, so it closes the warning first. For an early move that
  // changes nothing.
  const reschedule = () => {
    setIsWarning(false);
    // Free times are those of a service, so without one she chooses it first.
    if (!serviceId) return chooseService();
    // getState reaches the store without subscribing this component to it. The id is set before
    // navigating, so it is there when the next screen first draws.
    useBookingFlow.getState().setRescheduleAppointmentId(appointmentId);
    // serviceId follows the spread so that it overrides any that sameVisitAs brings.
    goToDateLocation({ ...sameVisitAs(record), serviceId });
  };
  // Serves editing as well as a move without a service, so in both cases it is the edit id that
  // gets set.
  const chooseService = () => {
    useBookingFlow.getState().setEditAppointmentId(appointmentId);
    goToServiceStep(record.location?._id);
  };

  const { choices, isLate } = manageRules(record.appointment, flags);
  // The Record type makes the compiler demand an action for every choice that manageRules can
  // name.
  const actions: Record<ManageChoice, () => void> = {
    reschedule: isLate ? () => setIsWarning(true) : reschedule,
    edit() {
      trackEvent({ eventName: 'EDIT_SERVICE_CTA' });
      chooseService();
    },
    cancelAppointment: () => go(CANCEL_APPOINTMENT_SCREEN, { appointmentId, isSheerflare }),
  };
  // The same at each drawing, or the header would be set anew each time.
  const open = useCallback(() => setIsOpen(true), []);
  const close = () => setIsOpen(false);

  return (
    <>
      <NavButton onPress={open} />
      <ActionSheet
        label={strings.MANAGE}
        isVisible={isOpen}
        onDismiss={close}
        options={[
          ...choices.map((choice) => ({
            title: strings.APPOINTMENT_DETAILS_SCREEN[choice],
            isDestructive: choice === 'cancelAppointment',
            // The sheet is told to close first, so it doesn't stay open behind the warning or the
            // next screen.
            onPress() {
              close();
              actions[choice]();
            },
          })),
          { title: strings.CLOSE, onPress: close },
        ]}
      />
      <RescheduleModal
        visible={isWarning}
        isSheerflare={isSheerflare}
        onClosed={() => setIsWarning(false)}
        onAccept={reschedule}
      />
    </>
  );
}
