import { useSelector } from 'react-redux';

import { setOpenQuizModal } from '@/data/requests/dashboard';
import { userDataSelector } from '@/data/selectors/session';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useAppStore } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { useGladlyChat } from '@/integrations/chat';
import { openDialer } from '@/platform/phone';
import { IS_IOS } from '@/text/constants';

import { go, goInstead } from './go';
import type { ParametersOf } from './parameters';
import * as routes from './routes';
import { useNavigationWithGuest } from './useNavigationWithGuest';

type ProductPage = ParametersOf<typeof routes.PDP_SCREEN>;
type Quiz = Omit<ParametersOf<typeof routes.QUIZ_SCREEN>, 'quizKey'>;

const isGladlyEnabledSelector = (state: RootState) => {
  const { isGladlyEnabledIOS, isGladlyEnabledAndroid } = featureFlagsSelector(state);
  return Boolean(IS_IOS ? isGladlyEnabledIOS : isGladlyEnabledAndroid);
};
const goToPlenivoProPlusPurchase = () => go(routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN);

/** The moves that many screens share. Those that need an account lead guests to sign-up. */
export function useNavigations() {
  const { getState, dispatch } = useAppStore();
  const { trackEvent } = useAnalytics();
  const { openChat } = useGladlyChat();
  const isGladlyEnabled = useSelector(isGladlyEnabledSelector);
  const asCustomer = useNavigationWithGuest((move: () => void) => move());

  return {
    startAnAppointment: (isAnother = false) =>
      asCustomer(() => {
        trackEvent({ eventName: isAnother ? 'BOOK_ANOTHER_APPOINTMENT' : 'BOOK_APPOINTMENT' });
        go('BookingFlow');
      }),
    goToFreeGiftSelect: () => asCustomer(() => go(routes.FREE_GIFT_SELECT_SCREEN)),
    goToQuiz: ({ withModal, message }: Quiz = {}) =>
      go(routes.QUIZ_SCREEN, { quizKey: 'advisor_v2', withModal, message }),
    goToCart: (isInstead = false) =>
      asCustomer(() => (isInstead ? goInstead : go)(routes.SHOPPING_BAG_SCREEN)),
    replaceToCart: () => asCustomer(() => goInstead(routes.SHOPPING_BAG_SCREEN)),
    goToPlaygroundWithBestColorMatch() {
      const { code } = userDataSelector(getState()).bestColorMatch ?? {};
      if (code) go('TryHairColorScreen', { originalProductCode: code });
    },
    goToShop: () => go(routes.SHOP_SCREEN),
    goToColorPDP: ({ code }: { code: string }, isInstead = true, parameters: ProductPage = {}) =>
      (isInstead ? goInstead : go)(routes.PDP_SCREEN, { code, ...parameters }),
    goToLogin: () => go(routes.AUTHENTICATION_SCREEN),
    onSeeQuizResults: () => dispatch(setOpenQuizModal(true)),
    goToTressaryScreen: () => go(routes.VISIT_US_SCREEN),
    goToChat: () => asCustomer(openChat),
    goToGiftPDP: () => asCustomer(() => go(routes.GIFTCARD_WEBVIEW_SCREEN)),
    goToHome: () => go(routes.DASHBOARD_SCREEN),
    goToPlenivoProPlusPurchase,
    goToPlenivoProPlusPurchaseAsCustomer: () => asCustomer(goToPlenivoProPlusPurchase),
    navigateToCheckoutWebview: (parameters: ParametersOf<typeof routes.CHECKOUT_WEBVIEW_SCREEN>) =>
      go(routes.CHECKOUT_WEBVIEW_SCREEN, { ...parameters }),
    goToMembershipsLanding: (membershipType?: string, isInstead = false, fullUrl = '') =>
      (isInstead ? goInstead : go)(routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN, { membershipType, fullUrl }),
    goToSubscriptionsScreen: () => go(routes.SUBSCRIPTIONS_SCREEN),
    isGladlyEnabled,
    navigate: go,
    openDialer,
  };
}
