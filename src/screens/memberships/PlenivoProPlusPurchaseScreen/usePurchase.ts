import { useNavigation } from '@react-navigation/native';

import { useOutcomeToast } from '@/components/Toast';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useReduxSession } from '@/data/selectors/session';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { strings } from '@/text/strings';

import { useBuyProPlus } from '../useBuyProPlus';

import type { OfferSalon } from './offer';

/** The two ways on from the offer: with a booking, whose salon sells the membership, or through the bag. */
export function usePurchase(isForBooking: boolean) {
  const navigation = useNavigation();
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const isPro = Boolean(useReduxSession().userData.isPlenivoPro);
  const isBookingBusy = useBookingFlow((flow) => flow.isPvProPlusLoading);

  const reportContinue = () => {
    if (isPro) trackEvent({ eventName: 'UPGRADE_FROM_PRO_PLUS_LANDING' });
    trackEvent({ eventName: 'PLENIVO_PRO_PLUS_CONTINUE' });
  };
  const throughBag = useBuyProPlus(reportContinue);
  const showReview = () => navigation.isFocused() && go('BookingFlow', { currentStep: 'review' });

  /** Settles once the request has ended, whichever way. */
  const buy = async ({ _id, membershipPrices }: OfferSalon) => {
    if (!isForBooking || membershipPrices?.proPlus === undefined) return void (await throughBag.run(_id));
    const { isPvProPlusLoading, addPvProPlusToCart } = useBookingFlow.getState();
    if (isPvProPlusLoading) return;
    reportContinue();
    if (!report(await addPvProPlusToCart())) return;
    trackEvent({ eventName: 'BOOKING_PRO_PLUS_PROCEED' });
    showReview();
  };

  /** Tried twice, since what stays in is bought. If that fails too it says so, and leads on: the review names what is in. */
  const decline = async () => {
    const { removePvProPlusFromCart } = useBookingFlow.getState();
    let { status } = await removePvProPlusFromCart();
    if (status === 'ERROR') ({ status } = await removePvProPlusFromCart());
    report({ status, error: strings.REVIEW_STEP_VIEW.membershipStays });
    if (status !== 'NOT_STARTED') showReview();
  };

  return { buy, decline, isPro, isRunning: isBookingBusy || throughBag.isRunning };
}
