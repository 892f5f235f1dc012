/*
 * Assembles the booking flow: banners, the step indicator and the current step's page, under a
 * header with a back and a promo code button. The work besides drawing lies in hooks, which
 * receive the route's parameters for the requested step, the appointment to repeat and the tracked
 * event. Until isOnFirstStep holds and isPreparing is over, a full-screen loader stands in for the
 * pages.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { Loader } from '@/components/Loader';
import { RotatingBanners } from '@/components/RotatingBanners';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors } from '@/components/tokens';
import { BookingFlowScreenSelectors, useDYPencilBanner } from '@/integrations/personalisation';
import type { ScreenProps } from '@/navigation/parameters';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { IS_IOS, SITE_MESSAGES } from '@/text/constants';

import { bookingStyles } from '../bookingStyles';

import { BookingFlowBackButton } from './BookingFlowBackButton';
import { BookingFlowContentView } from './BookingFlowContentView';
import { BookingFlowStepsIndicator } from './BookingFlowStepsIndicator';
import { BookingFlowPromoCodeButton } from './promoCodes/BookingFlowPromoCodeButton';
import { useBookAgain } from './useBookAgain';
import { useBookingLifetime } from './useBookingLifetime';
import { useFlowTracking } from './useFlowTracking';
import { useRequestedStep } from './useRequestedStep';

/**
 * Kept outside the component, so that useSetNavigationOptions gets the same object on each render.
 */
const HEADER: StackNavigationOptions = {
  headerLeft: () => <BookingFlowBackButton />,
  headerRight: () => <BookingFlowPromoCodeButton />,
};

/** Salon, service, time and review: the four steps that book, edit, move and repeat an appointment. */
export function BookingFlowScreen({ route: { params = {} } }: ScreenProps<'BookingFlow'>) {
  // Who comes back from the membership's offer brings other parameters.
  const [origin] = useState({ fromBackies: params.fromBackies, reschedule: params.reschedule });
  const { dySiteMessages } = useDYPencilBanner({ selector: BookingFlowScreenSelectors.PENCIL_BANNER });
  const headerHeight = useHeaderHeight();
  useSetNavigationOptions(HEADER);
  useBookingLifetime();
  const isOnFirstStep = useRequestedStep(params.currentStep);
  const isPreparing = useBookAgain(params.bookAgainReservationId);
  useFlowTracking(params.liveActivityEvent);

  // The hooks are all called above this return, since React needs them in the same order whether
  // or not the loader shows.
  if (!isOnFirstStep || isPreparing) return <Loader fullScreen />;
  return (
    // On Android the whole app makes room for the keyboard.
    <KeyboardAvoidingView
      enabled={IS_IOS}
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      testID={testIds.BOOKING_FLOW}
      accessibilityLabel={testIds.BOOKING_FLOW}
      accessibilityHint={testIds.BOOKING_FLOW}
      style={bookingStyles.whitePage}
    >
      <RotatingBanners
        topics={[SITE_MESSAGES.BOOKING]}
        extraSiteMessages={dySiteMessages}
        sliderStyle={styles.banners}
      />
      <BookingFlowStepsIndicator />
      <BookingFlowContentView origin={origin} />
    </KeyboardAvoidingView>
  );
}

/**
 * The alpha is appended to the colour as text, which works as long as brandColor1 is a hex value
 * without an alpha of its own.
 */
const styles = StyleSheet.create({ banners: { backgroundColor: `${Colors.brandColor1}${ColorAlpha[15]}` } });
