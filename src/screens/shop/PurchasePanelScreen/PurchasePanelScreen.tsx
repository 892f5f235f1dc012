/*
 * Lets the customer choose one way to buy a product and puts it in the bag. `usePurchasePanel`
 * supplies the cards, the selection and the handlers; this component lays them out and decides
 * when the button can be pressed. Pressing it calls `handleAddToBag`, which may lead to a modal
 * about Apple Pay, and from there to another payment method.
 */
import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ApplePayDisabledModal } from '@/components/ApplePayDisabledModal';
import { Button } from '@/components/Button';
import { Footer } from '@/components/Footer';
import { RadioButtonCard } from '@/components/RadioButtonCard';
import { Screen } from '@/components/Screen';
import { Colors, spacing } from '@/components/tokens';
import { addToCart } from '@/data/requests/bag';
import { addToEveryShipment } from '@/data/requests/subscription';
import { useLoading } from '@/data/store/requestStatus';
import type { ScreenProps } from '@/navigation/parameters';
import { PURCHASE_PANEL_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { ExtraTube } from './ExtraTube';
import { usePurchasePanel } from './usePurchasePanel';

/**
 * Product types that can come with an extra tube. The element type admits undefined so that
 * `includes` accepts a product type that isn't known.
 */
const WITH_TUBES: readonly (string | undefined)[] = [productTypes.COLOR_KIT, productTypes.GLINTLY];

export function PurchasePanelScreen({ route: { params } }: ScreenProps<typeof PURCHASE_PANEL_SCREEN>) {
  const panel = usePurchasePanel(params);
  const { screenTitle, rows, extraTubeText } = panel;
  // The memo keeps the options the same object until the title changes, so the hook isn't handed
  // new ones on each render.
  useSetNavigationOptions(useMemo(() => ({ title: screenTitle }), [screenTitle]));

  const isAdding = useLoading(addToCart);
  const isUpdating = useLoading(addToEveryShipment);
  // A purchase goes out through one of two requests, so both are watched, and the subscriptions
  // must have been read as well. Being busy disables the button, which keeps a second press from
  // sending the same purchase twice.
  const isBusy = isAdding || isUpdating || panel.isGetSubscriptionsLoading;
  // The type alone isn't enough: a product with `hasChromelle` gets no offer, and below, a missing
  // or empty text hides it too.
  const isTubeOffered = WITH_TUBES.includes(panel.product_type) && !panel.hasChromelle;

  return (
    <Screen screenId={PURCHASE_PANEL_SCREEN} style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
        role="radiogroup"
      >
        {rows.map((card) => (
          <RadioButtonCard key={card.title} {...card} />
        ))}
      </ScrollView>
      {isTubeOffered && !!extraTubeText && (
        <ExtraTube text={extraTubeText} isAdded={panel.addExtraTube} onToggle={panel.updateAddExtraTube} />
      )}
      <Footer style={styles.footer}>
        <Button
          large
          title={isBusy ? strings.COMMON.loading : strings.PURCHASE_PANEL.addToBag}
          disabled={isBusy || !rows.some(({ selected }) => selected)}
          onPress={panel.handleAddToBag}
        />
      </Footer>
      <ApplePayDisabledModal
        showModal={panel.isAppleDisabledModalShown}
        onButtonPress={panel.changePaymentMethod}
        onCloseModal={() => panel.setIsAppleDisabledModalShown(false)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.uiColor1 },
  list: { flex: 1, backgroundColor: Colors.uiColor11 },
  cards: { padding: spacing.lg, gap: spacing.lg },
  footer: { paddingBottom: spacing.lg },
});
