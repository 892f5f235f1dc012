import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useActionSheet } from '@/components/ActionSheet';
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
  const { showActionSheetWithOptions } = useActionSheet();
  const { goToDateLocation, goToServiceStep } = useRebookAppointment();
  const [isWarning, setIsWarning] = useState(false);
  const { _id: appointmentId, service } = record.appointment;
  const isSheerflare = service?.isSheerflare;

  const serviceId = service?._id ?? service?.id;
  const reschedule = () => {
    setIsWarning(false);
    // Free times are those of a service, so without one she chooses it first.
    if (!serviceId) return chooseService();
    useBookingFlow.getState().setRescheduleAppointmentId(appointmentId);
    goToDateLocation({ ...sameVisitAs(record), serviceId });
  };
  const chooseService = () => {
    useBookingFlow.getState().setEditAppointmentId(appointmentId);
    goToServiceStep(record.location?._id);
  };

  const offerChoices = () => {
    const { choices, isLate } = manageRules(record.appointment, flags);
    const actions: Record<ManageChoice, () => void> = {
      reschedule: isLate ? () => setIsWarning(true) : reschedule,
      edit() {
        trackEvent({ eventName: 'EDIT_SERVICE_CTA' });
        chooseService();
      },
      cancelAppointment: () => go(CANCEL_APPOINTMENT_SCREEN, { appointmentId, isSheerflare }),
    };
    showActionSheetWithOptions(
      {
        options: [...choices.map((choice) => strings.APPOINTMENT_DETAILS_SCREEN[choice]), strings.CLOSE],
        cancelButtonIndex: choices.length,
        destructiveButtonIndex: flags.isCancelServiceEnabled ? choices.length - 1 : undefined,
      },
      (index = choices.length) => {
        const choice = choices[index];
        if (choice) actions[choice]();
      },
    );
  };

  return (
    <>
      <NavButton onPress={offerChoices} />
      <RescheduleModal
        visible={isWarning}
        isSheerflare={isSheerflare}
        onClosed={() => setIsWarning(false)}
        onAccept={reschedule}
      />
    </>
  );
}
