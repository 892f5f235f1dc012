/*
 * Shows a loaded ticket with its total, lines, recommended products, summary and payment, and lets
 * the customer change, tip and pay it. The hooks for changes, tips and payment share the same ids,
 * and their running states are joined into one flag that holds back paying. What the visit's
 * status allows decides whether the form is open, and a past visit replaces it altogether. Loader
 * and error screen are laid around the form and do not unmount it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ErrorScreen } from '@/components/ErrorScreen';
import { ItemList } from '@/components/ItemList';
import { Loader } from '@/components/Loader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { useAppointmentRecommendedProducts } from '@/data/queries/appointments';
import type { EnrichedReservation, ReservationCart } from '@/data/records/appointment';
import { isCheckoutEnabled, isPastAppointment } from '@/data/selectors/appointmentPredicates';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { SELF_CHECKOUT_SCREEN } from '@/navigation/routes';
import { RefreshControl } from '@/platform/RefreshControl';
import { CHECKOUT_STATE } from '@/text/appointmentConstants';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

import { NothingToPay } from './NothingToPay';
import { RecommendationsSection } from './RecommendationsSection';
import { TicketPayment } from './TicketPayment';
import { TicketSummary } from './TicketSummary';
import { ticketLines } from './ticketLines';
import { useTips } from './tips/useTips';
import { usePayment } from './usePayment';
import { useSelfCheckoutTicket } from './useSelfCheckoutTicket';

const texts = strings.CHECKOUT;

interface CheckoutProps {
  visit: EnrichedReservation;
  ticket: ReservationCart;
  /** The two are being read again, or that has failed: either way they may be out of date. */
  isRenewing: boolean;
  hasRenewalFailed: boolean;
  onRenew: () => void;
}

/** A loaded ticket. Its form stays mounted whatever covers it, and with it the card that was chosen. */
export function Checkout({ visit, ticket, isRenewing, hasRenewalFailed, onRenew }: CheckoutProps) {
  const { _id: appointmentId, status, appointment } = visit.reservation;
  const { totals } = ticket.paymentInfo;
  const ids = { appointmentId, ticketId: ticket.ticketId };
  const { isSelfCheckoutXSellEnabled } = useSelector(featureFlagsSelector);
  const { appointmentRecommendedProducts: recommended } = useAppointmentRecommendedProducts({
    appointmentId,
  });
  const changes = useSelfCheckoutTicket(ids);
  // Payment is given the tips and the total, so it has to follow this hook.
  const tips = useTips(ids, totals.splitTips);
  const { pay, isPaying } = usePayment(ids, tips, totals.total);

  // False unless a payment is running, so it can be rendered as it is or passed over with `||`.
  const processing = isPaying && <Loader text={texts.processingPayment} style={styles.cover} />;
  // Has to stay below the hooks, which must run on every render. The visit may turn past while the
  // payment is still running; the loader then stays until it ends, and the closing view follows.
  if (isPastAppointment(status)) return processing || <NothingToPay />;

  // Any one of these is enough: a ticket that is being read again or changed could have another
  // total than the one on screen.
  const isBusy = isPaying || isRenewing || changes.isRunning || tips.isRunning;
  // Opens both tipping and paying; until then the ticket can be looked at, with a reason beside
  // the payment.
  const isComplete = isCheckoutEnabled(appointment?.currentFlowState?.state);
  const isAtDesk = appointment?.currentCheckoutState === CHECKOUT_STATE.IN_CHECKOUT;
  // Passed on just while the visit is not complete. A form that is merely busy is disabled without
  // a reason.
  const whyNotYet = isAtDesk ? texts.inCheckout : texts.notAvailableYet;
  // A failed renewal during a payment waits, or the error screen would offer a retry in the middle
  // of it.
  const hasFailed = hasRenewalFailed && !isPaying;

  return (
    <>
      <Screen
        isScrollView
        screenId={SELF_CHECKOUT_SCREEN}
        style={hasFailed && styles.hidden}
        scrollViewProps={{ 'aria-hidden': isPaying, contentContainerStyle: styles.sections }}
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRenew} />}
      >
        <View style={styles.inset}>
          <Text type="H1" role="heading" testID={testIds.CHECKOUT.total} style={styles.total}>
            {`${formatPrice(totals.total)} ${texts.total.toLowerCase()}`}
          </Text>
          <ItemList
            items={ticketLines(visit, ticket)}
            testID={testIds.CHECKOUT.productList}
            scrollEnabled={false}
            disabled
            onRemove={changes.removeProduct}
            isItemBeingRemoved={changes.isRemovingProduct}
          />
        </View>
        {isSelfCheckoutXSellEnabled && recommended.length > 0 && (
          <RecommendationsSection recommendations={recommended} onButtonPress={changes.addProduct} />
        )}
        <View style={styles.inset}>
          <TicketSummary ticket={ticket} tips={tips} changes={changes} isBusy={isBusy} mayTip={isComplete} />
        </View>
        <TicketPayment
          ticket={ticket}
          disabled={!isComplete || isBusy}
          disabledReason={isComplete ? undefined : whyNotYet}
          onPay={pay}
        />
      </Screen>
      {hasFailed && <ErrorScreen hasRetryButton onRetry={onRenew} />}
      {processing}
    </>
  );
}

/**
 * Hiding by display keeps the form mounted behind the error screen. The cover fills the same area
 * and is rendered last, so it lies above the form and takes its touches; the form is hidden from
 * screen readers separately, as a cover alone would not do that.
 */
const styles = StyleSheet.create({
  sections: { gap: spacing['2xl'] },
  inset: { paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
  total: { textTransform: 'uppercase' },
  hidden: { display: 'none' },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.uiColor11 },
});
