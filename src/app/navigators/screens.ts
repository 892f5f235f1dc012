import { useSharedValue } from 'react-native-reanimated';

import type { ScreenTable } from '@/navigation/screenTable';
import { addressScreens } from '@/screens/addresses/screens';
import { appointmentScreens } from '@/screens/appointments/screens';
import { authenticationScreens } from '@/screens/authentication/screens';
import { bookingScreens } from '@/screens/booking/screens';
import { cartScreens } from '@/screens/cart/screens';
import { checkoutScreens } from '@/screens/checkout/screens';
import { laterParts } from '@/screens/home/laterParts';
import { homeScreens } from '@/screens/home/screens';
import { KitScreen } from '@/screens/kit/KitScreen';
import { membershipScreens } from '@/screens/memberships/screens';
import { paymentMethodScreens } from '@/screens/paymentMethods/screens';
import { profileScreens } from '@/screens/profile/screens';
import { QuizResultsModal } from '@/screens/quiz/QuizResultsModal/QuizResultsModal';
import { quizScreens } from '@/screens/quiz/screens';
import { salonScreens } from '@/screens/salons/screens';
import { selfCheckoutScreens } from '@/screens/selfCheckout/screens';
import { RateModal } from '@/screens/shop/ShopScreen/RateModal/RateModal';
import { shopScreens } from '@/screens/shop/screens';
import { subscriptionScreens } from '@/screens/subscriptions/screens';
import { tryOnScreens } from '@/screens/tryOn/screens';
import { visitUsScreens } from '@/screens/visitUs/screens';

import type { startScreens } from './startScreens';

/**
 * All screens that aren't in `startScreens`; a route that has none is a type error. Browsers load them together, after the start. (With an `import()` each,
 * whatever two screens share would move into the start, which would grow with every screen.)
 */
export const screens: Required<Omit<ScreenTable, keyof typeof startScreens>> = {
  ...addressScreens,
  ...appointmentScreens,
  ...authenticationScreens,
  ...bookingScreens,
  ...cartScreens,
  ...checkoutScreens,
  ...homeScreens,
  ...membershipScreens,
  ...paymentMethodScreens,
  ...profileScreens,
  ...quizScreens,
  ...salonScreens,
  ...selfCheckoutScreens,
  ...shopScreens,
  ...subscriptionScreens,
  ...tryOnScreens,
  ...visitUsScreens,
};

/** Runs Reanimated, which the first screen that moves would else do in a tap. */
export const runMotion = () => useSharedValue;

/** What comes with them though no route leads to it. */
export const parts = {
  restOfHome: () => laterParts,
  QuizResultsModal: () => QuizResultsModal,
  RateModal: () => RateModal,
  KitScreen: () => KitScreen,
};
