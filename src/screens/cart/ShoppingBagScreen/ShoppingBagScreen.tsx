import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AfterpayPlacement } from '@/components/AfterpayPlacement';
import { CheckoutForm } from '@/components/CheckoutForm';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { GEOLOCATION_INTENTS, usePermissionModal } from '@/components/PermissionModal';
import { Screen } from '@/components/Screen';
import { useOutcomeToast } from '@/components/Toast';
import { spacing } from '@/components/tokens';
import { editsSettled, updateCartLocation } from '@/data/requests/bag';
import { useAction } from '@/data/store/useAction';
import { useSingleRun } from '@/data/store/useSingleRun';
import { useAnalytics } from '@/integrations/analytics';
import type { ScreenProps } from '@/navigation/parameters';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { isGeolocationPermissionBlocked } from '@/platform/location';
import { strings } from '@/text/strings';

import { useShoppingBag } from '../useShoppingBag';

import { BagLineCard } from './BagLineCard';
import { BagNotices } from './BagNotices';
import { BagSummary } from './BagSummary';
import { FulfilmentSection } from './FulfilmentSection';
import { PaymentSelectModal } from './PaymentSelectModal';
import { PlenivoPlusUpsellBox } from './PlenivoPlusUpsellBox';
import { ShoppingBagEmptyList } from './ShoppingBagEmptyList';
import { fulfilmentOf } from './fulfilment';
import { useLinkedProducts } from './useLinkedProducts';
import { usePlusOffer } from './usePlusOffer';

const HEADER = { title: strings.SHOPPING_BAG.title };

export function ShoppingBagScreen(props: ScreenProps<typeof SHOPPING_BAG_SCREEN>) {
  const bag = useShoppingBag();
  const isAddingLinked = useLinkedProducts(props, bag.fetchCart);
  const plusOffer = usePlusOffer(bag);
  const location = useAction(updateCartLocation);
  const tell = useOutcomeToast();
  const { trackEvent } = useAnalytics();
  const [isChoosingPayment, setChoosingPayment] = useState(false);
  const settling = useSingleRun(async () => ({ status: 'SUCCESS', result: await editsSettled() }));
  useSetNavigationOptions(HEADER);
  useLocationQuestion();

  const { cart } = bag;
  if (bag.showLoader || isAddingLinked) return <Loader fullScreen />;
  if (bag.isCartError) return <ErrorScreen error={bag.getCartError} onRetry={bag.fetchCart} />;
  if (!cart?.items?.length || !cart.totals) return <ShoppingBagEmptyList />;

  const { hasChoice, hasPaidLine, isPickUp, salon } = fulfilmentOf(cart);
  const canPayLater = cart.afterpayEligible && cart.totals.grandTotal > 0;
  const continueToPayment = async () => {
    trackEvent({ eventName: 'CONTINUE_WITH_UPGRADE' });
    const { result: areEditsMade } = await settling.run(undefined);
    // Where one failed, she looks at her bag again first.
    if (areEditsMade && props.navigation.isFocused()) setChoosingPayment(true);
  };

  return (
    <Screen
      screenId={SHOPPING_BAG_SCREEN}
      isScrollView
      refreshControl={<RefreshControl refreshing={bag.refreshing} onRefresh={bag.onRefresh} />}
    >
      <View style={styles.section}>
        {hasChoice && (
          <FulfilmentSection
            isPickUp={isPickUp}
            salon={salon}
            isChanging={location.isRunning}
            onChange={(salonId) => location.run(salonId).then(tell)}
          />
        )}
        {cart.items.map((line) => (
          <BagLineCard key={line.id} line={line} bag={bag} />
        ))}
      </View>
      <BagNotices cartMessages={cart.cartMessages} />
      <View style={styles.section}>
        {plusOffer.isOffered && (
          <PlenivoPlusUpsellBox
            data={cart.plenivoPlusUpsellData}
            isAdding={plusOffer.isAdding}
            onAdd={plusOffer.add}
          />
        )}
        <BagSummary
          totals={cart.totals}
          bag={bag}
          showShipping={hasPaidLine}
          isLocationChanging={location.isRunning}
        />
        {canPayLater && <AfterpayPlacement amount={cart.totals.grandTotal} />}
      </View>
      <CheckoutForm
        showChangePayment={false}
        buttonTitle={strings.CHECKOUT.continue}
        buttonHint={strings.CHECKOUT.continueHint}
        loading={settling.isRunning}
        onSubmit={continueToPayment}
      />
      {isChoosingPayment && (
        <PaymentSelectModal
          total={cart.totals.grandTotal}
          afterpayEligible={canPayLater}
          hideInfoModal={() => setChoosingPayment(false)}
        />
      )}
    </Screen>
  );
}

/** With her position the bag names the nearest salons for pick-up. It doesn't wait for the answer. */
function useLocationQuestion() {
  const { requestPermission } = usePermissionModal();
  useEffect(() => {
    isGeolocationPermissionBlocked().then((isBlocked) => {
      if (!isBlocked) requestPermission('GEOLOCATION', GEOLOCATION_INTENTS.DELIVERY);
    });
  }, [requestPermission]);
}

const styles = StyleSheet.create({ section: { padding: spacing.lg, gap: spacing.lg } });
