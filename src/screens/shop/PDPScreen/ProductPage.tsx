import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ApplePayDisabledModal } from '@/components/ApplePayDisabledModal';
import { ChatFloatingButton } from '@/components/ChatFloatingButton';
import { FAB_DEFAULT_SIZE } from '@/components/FloatingActionButton';
import { Footer } from '@/components/Footer';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import type { ParametersOf } from '@/navigation/parameters';
import { PDP_SCREEN } from '@/navigation/routes';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { productTypes } from '@/text/constants';
import { isOutOfStock } from '@/text/productTexts';
import { strings } from '@/text/strings';

import { ProductInformation } from './ProductInformation';
import { ProductPictures } from './ProductPictures';
import { isChatOpen } from './chatHours';
import type { LoadedProduct } from './loadedProduct';
import { totalsOf } from './prices';
import { FooterWithCTAs } from './purchase/FooterWithCTAs';
import { usePurchasePanelCTAs } from './purchase/usePurchasePanelCTAs';
import { useOutOfStockToast } from './useOutOfStockToast';
import type { Variant } from './useSelectVariant';
import { useSelectVariant } from './useSelectVariant';
import { useViewEvent } from './useViewEvent';

interface ProductPageProps {
  entry: LoadedProduct;
  parameters: ParametersOf<typeof PDP_SCREEN>;
}

/** A product that has been loaded, with what can be bought of it. */
export function ProductPage({ entry, parameters }: ProductPageProps) {
  const { product, selectedProduct, recommendations } = entry;
  const { subscriptionId, currentProductId, currentProductName, fromMemberShipTab } = parameters;
  const variants = Array.isArray(parameters.variants) ? (parameters.variants as Variant[]) : undefined;
  const totals = totalsOf({ qty: entry.qty, product: selectedProduct });
  const { bottom } = useSafeAreaInsets();
  const hasChat = isChatOpen(new Date());
  const isSoldOut = isOutOfStock(selectedProduct);

  useViewEvent(entry, Boolean(parameters.fromRecommendations));
  useOutOfStockToast(isSoldOut);
  const selectVariant = useSelectVariant(entry, variants, subscriptionId);
  const {
    onBuyNow,
    onAddToOrder,
    onChangeColor,
    changePaymentMethod,
    isAppleDisabledModalShown,
    setIsAppleDisabledModalShown,
    hasSubscriptionOfProductType,
    isCurrentProduct,
    ...state
  } = usePurchasePanelCTAs(
    product.code,
    subscriptionId,
    currentProductId,
    currentProductName,
    fromMemberShipTab,
  );
  const buyNowOrSignUp = useNavigationWithGuest(onBuyNow);
  const buttons = { ...state, ...totals, onAddToOrderPress: onAddToOrder, onChangeColorPress: onChangeColor };

  return (
    <View testID={PDP_SCREEN} accessibilityLabel={PDP_SCREEN} style={styles.page}>
      <View style={styles.page}>
        <ScrollView
          testID={testIds.PDP_SCREEN.scrollView}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={hasChat && styles.aboveChat}
        >
          <ProductPictures
            product={selectedProduct}
            shareUrl={product.shareUrl}
            isBestMatch={
              selectedProduct.product_type === productTypes.COLOR_KIT &&
              selectedProduct.id === recommendations.bestMatch?.id
            }
          />
          <ProductInformation entry={entry} totals={totals} variants={variants} onSelect={selectVariant} />
          {hasSubscriptionOfProductType && (
            <View style={styles.otherWays}>
              <FooterWithCTAs {...buttons} disabled={isSoldOut} onBuyNowPress={onBuyNow} />
            </View>
          )}
        </ScrollView>
        {hasChat && <ChatFloatingButton />}
      </View>
      <Footer style={[styles.footer, { paddingBottom: Math.max(bottom, 16) }]}>
        {isSoldOut ? (
          <Text textAlign="center" style={styles.soldOut}>
            *{strings.PDP_SCREEN.CTAs.noStock}
          </Text>
        ) : (
          <FooterWithCTAs
            {...buttons}
            inRow
            hasSubscriptionOfProductType={hasSubscriptionOfProductType}
            isCurrentProduct={isCurrentProduct}
            onBuyNowPress={buyNowOrSignUp}
          />
        )}
      </Footer>
      <ApplePayDisabledModal
        showModal={isAppleDisabledModalShown}
        onButtonPress={changePaymentMethod}
        onCloseModal={() => setIsAppleDisabledModalShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.uiColor1 },
  aboveChat: { paddingBottom: FAB_DEFAULT_SIZE + spacing['2xl'] },
  otherWays: {
    paddingVertical: spacing['2xl'],
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    borderTopWidth: 8,
    borderColor: Colors.uiColor4,
  },
  footer: { boxShadow: '0px -2px 8px #34343414' },
  soldOut: { paddingVertical: spacing.lg },
});
