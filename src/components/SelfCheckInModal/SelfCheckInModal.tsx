import { memo, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import type { ButtonProps } from '@/components/Button';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { Modal } from '@/components/Modal';
import { useOutcomeToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { useAppointmentsByLocationToday, useCheckInAppointment } from '@/data/queries/appointments';
import type { Reservation } from '@/data/records/appointment';
import { useAnalytics } from '@/integrations/analytics';
import { useLiveActivity } from '@/integrations/liveActivity';
import { useNavigations } from '@/navigation/useNavigations';
import { APPOINTMENT_FLOW_STATE } from '@/text/appointmentConstants';
import { strings } from '@/text/strings';

import { CheckInContent } from './CheckInContent';
import { judgeCheckIn } from './checkInRules';

const texts = strings.SELF_CHECK_IN_MODAL;

/** What is reported of somebody who leaves without having checked in. */
const FAILURE_EVENTS = {
  notFound: 'SELF_CHECK_IN_APPT_NOT_FOUND',
  multiple: 'SELF_CHECK_IN_MULTIPLE_APPT',
  tooEarly: 'SELF_CHECK_IN_TOO_EARLY',
  tooLate: 'SELF_CHECK_IN_TOO_LATE',
  open: 'TRS_SELF_CHECK_IN_ERROR',
} as const;

const hasCheckedIn = (reservation?: Reservation) =>
  reservation?.appointment?.currentFlowState?.state === APPOINTMENT_FLOW_STATE.CHECKED_IN;

interface SelfCheckInModalProps {
  locationId: number | string;
  onClose: () => void;
}

/** Checks in a customer who has arrived at a salon. Shown while it is mounted. */
export const SelfCheckInModal = memo(function SelfCheckInModalComponent({
  locationId,
  onClose,
}: SelfCheckInModalProps) {
  const { trackEvent } = useAnalytics();
  const { startActivity } = useLiveActivity();
  const { goToShop } = useNavigations();
  const { appointments, isLoading, hasFailed, refetch } = useAppointmentsByLocationToday(locationId);
  const {
    checkInAppointmentMutation,
    isLoading: isCheckingIn,
    checkedInReservation,
  } = useCheckInAppointment();
  const report = useOutcomeToast();
  const isCheckedIn = hasCheckedIn(checkedInReservation);
  const isOpen = useMemo(() => judgeCheckIn(appointments).kind === 'open', [appointments]);

  const checkIn = async () => {
    const { _id } = appointments![0]!;
    const outcome = await checkInAppointmentMutation(_id);
    if (!report(outcome) || !hasCheckedIn(outcome.result)) return;
    trackEvent({ eventName: 'TRS_SELF_CHECK_IN_SUCCESS' });
    startActivity(String(_id));
  };
  const close = () => {
    if (!isCheckedIn) {
      trackEvent({ eventName: FAILURE_EVENTS[judgeCheckIn(appointments).kind], properties: { locationId } });
    }
    onClose();
  };
  const explore = () => {
    goToShop();
    onClose();
  };

  return (
    <Modal
      label={texts.title}
      modalVisible
      touchableContainer={false}
      onCloseModal={close}
      containerStyle={[styles.sheet, isOpen && styles.tall]}
    >
      <TouchableOpacity
        role="button"
        accessibilityLabel={strings.CLOSE}
        testID={testIds.SELF_CHECK_IN_MODAL.closeIcon}
        style={styles.close}
        onPress={close}
      >
        <Image isLocalSvg source={svgIcons.CLOSE} style={styles.cross} />
      </TouchableOpacity>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {isLoading ? (
          <Loader text={texts.loading} />
        ) : (
          <CheckInContent appointments={appointments} hasFailed={hasFailed} isCheckedIn={isCheckedIn} />
        )}
      </ScrollView>
      {!isLoading && (
        <View style={styles.buttons}>
          {isCheckedIn && <SheetButton title={texts.exploreProducts} onPress={explore} />}
          {hasFailed && <SheetButton title={strings.ERROR_SCREEN.tryAgain} onPress={() => refetch()} />}
          {isOpen && !isCheckedIn ? (
            <SheetButton title={texts.checkInBtn} loading={isCheckingIn} onPress={checkIn} />
          ) : (
            <SheetButton title={texts.gotItBtn} inverseStyle={isCheckedIn || hasFailed} onPress={close} />
          )}
        </View>
      )}
    </Modal>
  );
});

const SheetButton = (props: ButtonProps) => (
  <Button
    large
    accessibilityLabel={props.title}
    accessibilityHint={props.title}
    style={styles.button}
    {...props}
  />
);

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '90%',
    paddingBottom: spacing.lg,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.uiColor1,
  },
  tall: { height: '90%' },
  close: { alignSelf: 'flex-end', padding: spacing.lg },
  cross: { width: 14, height: 14, tintColor: Colors.textColor1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing['2xs'],
  },
  buttons: { paddingHorizontal: spacing.lg, paddingTop: spacing.lg },
  button: { borderRadius: 4 },
});
