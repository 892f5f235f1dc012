import { useSelector } from 'react-redux';

import { setOpenQuizModal } from '@/data/requests/dashboard';
import { userDataSelector } from '@/data/selectors/session';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { useGladlyChat } from '@/integrations/chat';
import { openUrl } from '@/platform/openUrl';
import { CONTACT_US_PHONE_NUMBER, IS_IOS } from '@/text/constants';

import { go, goInstead } from './go';
import type { ParametersOf } from './parameters';
import * as routes from './routes';
import { useNavigationWithGuest } from './useNavigationWithGuest';

type ProductPage = ParametersOf<typeof routes.PDP_SCREEN>;
type Quiz = Omit<ParametersOf<typeof routes.QUIZ_SCREEN>, 'quizKey'>;

const goToPlenivoProPlusPurchase = () => go(routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN);

/** The moves that many screens share. Those that need an account lead guests to sign-up. */
export function useNavigations() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();
  const { openChat } = useGladlyChat();
  const { bestColorMatch } = useSelector(userDataSelector);
  const { isGladlyEnabledIOS, isGladlyEnabledAndroid } = useSelector(featureFlagsSelector);

  return {
    startAnAppointment: useNavigationWithGuest((isAnother?: boolean) => {
      trackEvent({ eventName: isAnother ? 'BOOK_ANOTHER_APPOINTMENT' : 'BOOK_APPOINTMENT' });
      go('BookingFlow');
    }),
    goToFreeGiftSelect: useNavigationWithGuest(() => go(routes.FREE_GIFT_SELECT_SCREEN)),
    goToQuiz: ({ withModal, message }: Quiz = {}) =>
      go(routes.QUIZ_SCREEN, { quizKey: 'advisor_v2', withModal, message }),
    goToCart: useNavigationWithGuest((isInstead = false) =>
      (isInstead ? goInstead : go)(routes.SHOPPING_BAG_SCREEN),
    ),
    replaceToCart: useNavigationWithGuest(() => goInstead(routes.SHOPPING_BAG_SCREEN)),
    goToPlaygroundWithBestColorMatch: () => {
      if (bestColorMatch?.code) go('TryHairColorScreen', { originalProductCode: bestColorMatch.code });
    },
    goToShop: () => go(routes.SHOP_SCREEN),
    goToColorPDP: ({ code }: { code: string }, isInstead = true, parameters: ProductPage = {}) =>
      (isInstead ? goInstead : go)(routes.PDP_SCREEN, { code, ...parameters }),
    goToLogin: () => go(routes.AUTHENTICATION_SCREEN),
    onSeeQuizResults: () => dispatch(setOpenQuizModal(true)),
    goToTressaryScreen: () => go(routes.VISIT_US_SCREEN),
    goToChat: useNavigationWithGuest(openChat),
    goToGiftPDP: useNavigationWithGuest(() => go(routes.GIFTCARD_WEBVIEW_SCREEN)),
    goToHome: () => go(routes.DASHBOARD_SCREEN),
    goToPlenivoProPlusPurchase,
    goToPlenivoProPlusPurchaseAsCustomer: useNavigationWithGuest(goToPlenivoProPlusPurchase),
    navigateToCheckoutWebview: (parameters: ParametersOf<typeof routes.CHECKOUT_WEBVIEW_SCREEN>) =>
      go(routes.CHECKOUT_WEBVIEW_SCREEN, { ...parameters }),
    goToMembershipsLanding: (membershipType?: string, isInstead = false, fullUrl = '') =>
      (isInstead ? goInstead : go)(routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN, { membershipType, fullUrl }),
    goToSubscriptionsScreen: () => go(routes.SUBSCRIPTIONS_SCREEN),
    isGladlyEnabled: Boolean(IS_IOS ? isGladlyEnabledIOS : isGladlyEnabledAndroid),
    navigate: go,
    openDialer: (phoneNumber = CONTACT_US_PHONE_NUMBER) =>
      openUrl(`${IS_IOS ? 'telprompt' : 'tel'}:${phoneNumber}`),
  };
}
