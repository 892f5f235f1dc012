/*
 * Sends a waitlist request for the salon, service and day that the booking flow holds, and shows
 * them above the form. On submit the form's values are turned into `selectedTimes`, `run` sends
 * them and `report` decides whether to go on. A loader replaces the form meanwhile, so this screen
 * keeps the values that the form would lose. Success empties them and leads to the confirmation.
 */
import { startOfDay } from 'date-fns';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DetailsSection } from '@/components/AppointmentSummary';
import { Loader } from '@/components/Loader';
import { useOutcomeToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingFlowService, useBookingSalon, useJoinWaitList } from '@/data/queries/booking';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { toCalDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';
import type { WaitlistValues } from '../waitlistHours';
import { selectedTimesOf } from '../waitlistHours';

import { JoinWaitlistForm } from './JoinWaitlistForm';

const texts = strings.JOIN_WAITLIST;
const ID = testIds.JOIN_WAIT_LIST_SCREEN.component;

/** Asks the salon to call should a time come free on the booking's day. The booking itself stays as it is. */
export function JoinWaitlistScreen({ navigation }: ScreenProps<'JoinWaitList'>) {
  const { trsId, serviceId, selectedDate } = useBookingFlow();
  const { salon } = useBookingSalon(trsId);
  const { bookingFlowService, isBookingFlowServiceLoading } = useBookingFlowService(trsId, serviceId);
  const { run, isRunning } = useJoinWaitList();
  const report = useOutcomeToast();
  const { bottom } = useSafeAreaInsets();
  // The loader takes the form's place; after a failure the form comes back with these.
  const [unsent, setUnsent] = useState<WaitlistValues>({});
  // Serves as the form's key. A higher number mounts a new form, which is the way to drop values
  // the old one has already taken in.
  const [entriesMade, setEntriesMade] = useState(0);

  async function joinWaitListRequest(values: WaitlistValues) {
    // The flow may hold neither id, and a request needs both.
    if (trsId === null || serviceId === null) return;
    const selectedTimes = selectedTimesOf(values);
    // Has to come before `run`: once that is under way the loader unmounts the form and its state
    // is gone.
    setUnsent(values);
    const outcome = await run({
      selectedTimes,
      locationId: trsId,
      serviceId,
      date: Number(toCalDate(selectedDate)),
      note: values.notes,
    });
    // A failure ends here with `unsent` still filled, so the form comes back as the customer left
    // it.
    if (!report(outcome)) return;
    setUnsent({});
    setEntriesMade(entriesMade + 1);
    // Whoever has left the screen during the request is not pulled to the confirmation.
    if (navigation.isFocused()) go('JoinWaitListConfirmation', { selectedTimes, notes: values.notes });
  }

  if (isRunning || isBookingFlowServiceLoading) return <Loader fullScreen text={texts.processing} />;
  // Without a service there is nothing to ask for, so the screen stays blank.
  if (serviceId === null) return null;
  return (
    <ScrollView
      testID={ID}
      accessibilityLabel={ID}
      accessibilityHint={ID}
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      style={bookingStyles.page}
    >
      <View style={[styles.content, { paddingBottom: bottom + spacing.lg }]}>
        <DetailsSection
          hideMap
          title={texts.selectTime}
          titleType="P1"
          selectedDate={startOfDay(selectedDate)}
          selectedLocation={salon}
          selectedFinalService={bookingFlowService}
        />
        <JoinWaitlistForm key={entriesMade} initialValues={unsent} onSubmit={joinWaitListRequest} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: spacing.lg, gap: spacing.lg } });
