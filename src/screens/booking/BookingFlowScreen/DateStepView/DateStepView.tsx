/*
 * Shows the date step: the chosen salon, its calendar and time slots, a way to the waitlist and
 * the salons nearby. Choices are read from the shared booking flow and written back by its
 * setters, which redraws this view. Once a time slot is chosen, a Continue section appears under
 * the page. Its tap goes to useContinueFromDate, which either leads on or opens the sheet drawn
 * here last.
 */
import { useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { LocationPresenter } from '@/components/LocationPresenter';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { useRevalidatePromoCodes } from '@/data/booking/promoCodes';
import { useBookingChoices } from '@/data/booking/useBookingChoices';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingSalon } from '@/data/queries/booking';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { getAddressWithDistance } from '@/text/addressTexts';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

import { BookingFlowDateAndTimeSelector } from '../../DateAndTimeSelector/BookingFlowDateAndTimeSelector';
import { FailurePlaceholder } from '../../FailurePlaceholder';
import { bookingStyles, twoLineButton } from '../../bookingStyles';
import { StepScrollView } from '../StepScrollView';

import { EditAppointmentBottomSheet } from './EditAppointmentBottomSheet';
import { NearbyTRSsCarousel } from './NearbyTRSsCarousel';
import { TRSVariablePricingMessageBox } from './TRSVariablePricingMessageBox';
import { useContinueFromDate } from './useContinueFromDate';

const texts = strings.DATE_STEP_VIEW;

export function DateStepView() {
  // The names passed in are the fields that come back, and the view needs all six to draw the
  // selector and the Continue button.
  const { trsId, serviceId, editAppointmentId, selectedDate, selectedTimeSlot, variablePricingInfo } =
    useBookingChoices(
      'trsId',
      'serviceId',
      'editAppointmentId',
      'selectedDate',
      'selectedTimeSlot',
      'variablePricingInfo',
    );
  // Only actions are taken here, so a plain getState without a subscription is enough. The values
  // to be drawn come from useBookingChoices above.
  const { setSelectedDate, setSelectedTimeSlot, clearTimeSlot } = useBookingFlow.getState();
  const { salon, isLoading, refetch } = useBookingSalon(trsId);
  // The salon is undefined until it is loaded. It is needed later, when the membership offer is
  // opened for this location. The returned editSheet holds the complete props of the sheet below.
  const { handleContinueTap, editSheet } = useContinueFromDate(salon);
  const { trackEvent } = useAnalytics();
  const { showToast } = useShowToast();
  // Several messages from one check are joined with '; ' into a single toast, so that they don't
  // compete for the same place.
  useRevalidatePromoCodes((messages) => showToast({ type: 'WARNING', message: messages.join('; ') }));

  // Another salon is shown from its top, where its name stands.
  const page = useRef<ScrollView>(null);
  // A layout effect runs before the screen is painted, so the new salon isn't first seen at the
  // old scroll position. It depends on the id alone: fresh data for the same salon leaves the page
  // where the user scrolled it. While there is no salon, the ref is empty and nothing happens.
  useLayoutEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [salon?.id]);

  function joinWaitlist() {
    trackEvent({ eventName: 'JOIN_WAIT_LIST_TAP' });
    go('JoinWaitList');
  }

  // Loader and salon are checked separately, so a salon that is already there stays visible under
  // the loader. The failure placeholder needs both to be missing. The Continue section depends on
  // the slot alone: when the selector reports no slot, clearTimeSlot empties the choice and the
  // section goes away. Its second line joins the formatted day and the slot's time with a comma.
  return (
    <View testID={testIds.DATE_STEP_VIEW.component} style={bookingStyles.fill}>
      {isLoading && <Loader fullScreen />}
      {!isLoading && !salon && <FailurePlaceholder onRetryTap={() => refetch()} />}
      {salon && (
        <StepScrollView ref={page} contentContainerStyle={bookingStyles.cards}>
          <LocationPresenter
            title={salon.neighborhood}
            subtitle={getAddressWithDistance(salon.city, salon.state, salon.distance)}
            tressaryImageUrl={salon.thumb}
          />
          {!!variablePricingInfo?.promoMessage && (
            <TRSVariablePricingMessageBox variablePricingMessage={variablePricingInfo.promoMessage} />
          )}
          <BookingFlowDateAndTimeSelector
            trsId={trsId}
            serviceId={serviceId}
            reservationId={editAppointmentId}
            selectedDay={selectedDate}
            onDaySelect={setSelectedDate}
            selectedTimeSlot={selectedTimeSlot}
            onTimeSlotSelect={(slot) => (slot ? setSelectedTimeSlot(slot) : clearTimeSlot())}
            variablePricingWeekDays={variablePricingInfo?.availableWeekDays}
          />
          <BoxView noPadding>
            <View style={styles.waitlist}>
              <Text textAlign="center">{texts.joinWaitListTitle}</Text>
              <Button
                large
                secondary
                title={texts.joinWaitListButton}
                testID={testIds.BOOK_APPOINTMENT_DATE_LOCATION_SCREEN.joinWaitlistButton}
                onPress={joinWaitlist}
              />
            </View>
            <NearbyTRSsCarousel regionId={salon.regionId} trsId={salon.id} />
          </BoxView>
        </StepScrollView>
      )}
      {selectedTimeSlot && (
        <ScreenBottomSection>
          <Button
            {...twoLineButton}
            title={strings.COMMON.continue}
            subTitle={`${formatDate(selectedDate, 'CONFIRM_APPOINTMENT_DATE')}, ${selectedTimeSlot.time}`}
            onPress={handleContinueTap}
          />
        </ScreenBottomSection>
      )}
      <EditAppointmentBottomSheet {...editSheet} />
    </View>
  );
}

const styles = StyleSheet.create({ waitlist: { padding: spacing.lg, gap: spacing.sm } });
