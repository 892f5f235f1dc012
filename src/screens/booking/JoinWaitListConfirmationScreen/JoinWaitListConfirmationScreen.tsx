/*
 * Confirms a waitlist request by showing the day, salon and service together with the wished times
 * and notes. The wishes arrive as route parameters, while salon, service and day are read from the
 * booking flow's store, so the flow must still hold them while this screen is shown. The two ids
 * lead to the queries that supply the details. The header's button leads back to the booking flow.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { startOfDay } from 'date-fns';
import { ScrollView, StyleSheet } from 'react-native';

import { AppointmentNotesSection } from '@/components/AppointmentNotes';
import { DetailsSection } from '@/components/AppointmentSummary';
import { Card } from '@/components/Card';
import { HeaderButton } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingFlowService, useBookingSalon } from '@/data/queries/booking';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { bookingStyles } from '../bookingStyles';

import { SelectedTime } from './SelectedTime';

const texts = strings.JOIN_WAITLIST;
/**
 * One id serves as the test id and also as the accessibility label and hint of the scroll view.
 */
const ID = testIds.JOIN_WAIT_LIST_CONFIRMATION.component;

/**
 * Kept outside the component so that each render passes the same object to the navigation options.
 */
const HEADER: StackNavigationOptions = {
  title: texts.confirmedTitle,
  headerRight: () => (
    <HeaderButton
      withBoxStyle
      title={strings.DONE}
      accessibilityLabel={strings.RETURN_MAIN}
      accessibilityHint={strings.RETURN_MAIN}
      onPress={() => go('BookingFlow')}
    />
  ),
};

export function JoinWaitListConfirmationScreen({ route }: ScreenProps<'JoinWaitListConfirmation'>) {
  // The three kinds of wishes are checked independently: a request with both am and pm shows two
  // ranges, and allTimes adds its own line without hiding the others.
  const { selectedTimes, notes } = route.params;
  // Without a selector this subscribes to the whole store, so a change to the flow renders the
  // screen again with the new values.
  const { trsId, serviceId, selectedDate } = useBookingFlow();
  const { salon } = useBookingSalon(trsId);
  const { bookingFlowService, isBookingFlowServiceLoading } = useBookingFlowService(trsId, serviceId);
  // Stands before the early return because hooks must run on each render; the header is thus set
  // while the service still loads.
  useSetNavigationOptions(HEADER);

  // The wait is for the service alone; the salon is passed on as it is at that moment.
  if (isBookingFlowServiceLoading) return <Loader fullScreen />;
  return (
    <ScrollView
      testID={ID}
      accessibilityLabel={ID}
      accessibilityHint={ID}
      style={bookingStyles.page}
      contentContainerStyle={styles.content}
    >
      <DetailsSection
        hideMap
        showCheckIcon
        title={texts.confirmed}
        subtitle={texts.subtitle}
        selectedDate={startOfDay(selectedDate)}
        selectedLocation={salon}
        selectedFinalService={bookingFlowService}
      />
      <Card noShadow style={styles.wishes}>
        <Text type="P3_B" role="heading">
          {texts.desiredTime}
        </Text>
        {selectedTimes.allTimes && <Text>{texts.anyTime}</Text>}
        {selectedTimes.am && <SelectedTime label={strings.TIME_PERIODS.MORNING} range={selectedTimes.am} />}
        {selectedTimes.pm && <SelectedTime label={strings.TIME_PERIODS.AFTERNOON} range={selectedTimes.pm} />}
        {!!notes && <AppointmentNotesSection notes={notes} />}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.lg, paddingBottom: spacing['6xl'], gap: spacing.lg },
  wishes: { gap: spacing.lg },
});
