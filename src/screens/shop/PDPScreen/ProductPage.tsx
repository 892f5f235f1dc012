/*
 * Puts a loaded product on a scrolling page with a purchase footer below it, and connects the
 * sections that depend on one another. Totals, stock and purchase buttons are worked out here once
 * and handed down, so the price section and the footers agree. Opening the reviews is shared
 * state: a press on the rating sets it, and the preview answers by scrolling. For a bundle the
 * footer waits until enough of the steps has been scrolled past. While another product is on its
 * way, a loader covers the page and the purchase buttons are disabled.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ApplePayDisabledModal } from '@/components/ApplePayDisabledModal';
import { ChatFloatingButton } from '@/components/ChatFloatingButton';
import { SectionBoundary } from '@/components/ErrorBoundary';
import { FAB_DEFAULT_SIZE } from '@/components/FloatingActionButton';
import { Footer } from '@/components/Footer';
import { Loader } from '@/components/Loader';
import { RecommendedForYou } from '@/components/RecommendedForYou';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { PDPSelectors } from '@/integrations/personalisation';
import type { ParametersOf } from '@/navigation/parameters';
import { PDP_SCREEN } from '@/navigation/routes';
import { isOutOfStock } from '@/text/productTexts';
import { strings } from '@/text/strings';

import { ProductInformation } from './ProductInformation';
import { ProductPictures } from './ProductPictures';
import { ReviewsPreview } from './ReviewsPreview';
import type { Bundle } from './bundle/useBundle';
import { isChatOpen } from './chatHours';
import type { LoadedProduct } from './loadedProduct';
import { totalsOf } from './prices';
import { FooterWithCTAs } from './purchase/FooterWithCTAs';
import { usePurchasePanelCTAs } from './purchase/usePurchasePanelCTAs';
import { Details } from './sections/Details';
import { Ingredients } from './sections/Ingredients';
import { useOutOfStockToast } from './useOutOfStockToast';
import { useSelectVariant } from './useSelectVariant';
import { useTryOn } from './useTryOn';
import { useViewEvent } from './useViewEvent';

interface ProductPageProps {
  entry: LoadedProduct;
  /**
   * Absent for ordinary products, whose footer therefore shows from the start.
   */
  bundle?: Bundle;
  /** Another product is on its way to take this one's place. */
  isOutdated: boolean;
  parameters: ParametersOf<typeof PDP_SCREEN>;
}

/** A product that has been loaded, with what can be bought of it. */
export function ProductPage({ entry, bundle, isOutdated, parameters }: ProductPageProps) {
  // Stock and price follow the selected variant, while the details, ingredients and try-on code
  // follow the page's own product.
  const { product, selectedProduct } = entry;
  const totals = totalsOf({ qty: entry.qty, product: selectedProduct });
  // The footer keeps at least 16 below its content: an inset of 34 gives 34, an inset of 0 gives
  // 16.
  const { bottom } = useSafeAreaInsets();
  // Judged anew at each render, with no timer of its own, so the chat button comes or goes only
  // when something else renders the page. The scroll content gets extra room at its end to clear
  // the button.
  const hasChat = isChatOpen(new Date());
  const isSoldOut = isOutOfStock(selectedProduct);

  useViewEvent(entry, Boolean(parameters.fromRecommendations));
  useOutOfStockToast(isSoldOut);
  // The buttons serve two places. When hasSubscriptionOfProductType is set, a second set appears
  // at the end of the page with that flag overridden to false; the override has to come after the
  // spread to take effect.
  const { buttons, onAddToOrder, changeColor, appleNotice } = usePurchasePanelCTAs(entry, parameters);
  // Needs changeColor from the hook above, so the order of these calls matters.
  const tryOn = useTryOn(product.code, parameters.subscriptionId, changeColor);
  // Choosing a variant may lead to the try-on as well, but with sendsCode false; the button on the
  // pictures passes true.
  const selectVariant = useSelectVariant(entry, parameters, () => tryOn({ sendsCode: false }));

  const page = useRef<ScrollView>(null);
  // Marks the block to scroll to. Its view is set not to be collapsable, because Android may
  // otherwise drop a view that only groups others and leave nothing to measure.
  const reviews = useRef<View>(null);
  // Kept here because two children need it. A press on the rating opens closed reviews and leaves
  // the scrolling to the preview, which waits for the block to grow; if they are open already, the
  // page scrolls at once.
  const [reviewsCollapsed, setReviewsCollapsed] = useState(true);
  // Measured when it is needed: a browser doesn't tell when a block merely moves.
  const scrollToReviews = () =>
    reviews.current?.measureLayout(page.current!.getInnerViewNode(), (_, y) => page.current?.scrollTo({ y }));

  const steps = useSeenSteps();
  // A sold-out product shows its notice in the footer straight away, even for a bundle. Once this
  // is true the scroll handler is taken off, as there is nothing left to wait for.
  const hasFooter = isSoldOut || !bundle || steps.areSeen;

  return (
    <View testID={PDP_SCREEN} accessibilityLabel={PDP_SCREEN} style={styles.page}>
      <View style={styles.page}>
        <ScrollView
          ref={page}
          testID={testIds.PDP_SCREEN.scrollView}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={hasChat && styles.aboveChat}
          scrollEventThrottle={16}
          onScroll={hasFooter ? undefined : steps.onScroll}
        >
          <SectionBoundary content={[product, selectedProduct]}>
            <ProductPictures entry={entry} onTryOn={() => tryOn({ sendsCode: true })} />
          </SectionBoundary>
          <ProductInformation
            entry={entry}
            totals={totals}
            variants={parameters.variants}
            bundle={bundle}
            onSelect={selectVariant}
            onRatingPress={() => (reviewsCollapsed ? setReviewsCollapsed(false) : scrollToReviews())}
            onStepsLayout={steps.onLayout}
            onAddToOrder={onAddToOrder}
          />
          <SectionBoundary content={[product]}>
            <Details details={product.prodDetails} />
          </SectionBoundary>
          <SectionBoundary content={[product]}>
            <Ingredients
              ingredients={product.ingredientsFactsheet}
              includesChromelle={product.includesChromelle}
              recommendedAddOn={entry.recommendedAddOn}
            />
          </SectionBoundary>
          <View ref={reviews} collapsable={false}>
            <SectionBoundary content={[selectedProduct]}>
              <ReviewsPreview
                product={selectedProduct}
                reviewsCollapsed={reviewsCollapsed}
                setReviewsCollapsed={setReviewsCollapsed}
                scrollToReviews={scrollToReviews}
              />
            </SectionBoundary>
          </View>
          <SectionBoundary content={[entry.recommendedXSell]}>
            <RecommendedForYou
              hidePrice
              title={strings.PDP_SCREEN.recommededProducts.title}
              recommendations={entry.recommendedXSell}
              dyProductSelector={PDPSelectors.RECOMMENDED_PRODUCTS}
              extractImage={({ imagery, image_url }) =>
                imagery?.pdpCarouselLarge?.[0]?.url ?? image_url ?? ''
              }
            />
          </SectionBoundary>
          {buttons.hasSubscriptionOfProductType && (
            <View style={styles.otherWays}>
              <FooterWithCTAs
                {...buttons}
                {...totals}
                hasSubscriptionOfProductType={false}
                disabled={isSoldOut || isOutdated}
              />
            </View>
          )}
        </ScrollView>
        {hasChat && <ChatFloatingButton />}
        {isOutdated && (
          <Loader style={StyleSheet.absoluteFill} backgroundColor={`${Colors.uiColor1}${ColorAlpha[60]}`} />
        )}
      </View>
      {hasFooter && (
        <Footer style={[styles.footer, { paddingBottom: Math.max(bottom, 16) }]}>
          {isSoldOut ? (
            <Text textAlign="center" style={styles.soldOut}>
              *{strings.PDP_SCREEN.CTAs.noStock}
            </Text>
          ) : (
            <FooterWithCTAs {...buttons} {...totals} inRow disabled={isOutdated} />
          )}
        </Footer>
      )}
      <ApplePayDisabledModal {...appleNotice} />
    </View>
  );
}

/** A bundle can be bought once the customer has scrolled through half of what there is to choose. */
function useSeenSteps() {
  // Infinity until the steps are measured, so no scroll offset can pass it too early. A ref is
  // enough because a new measurement alone needs no render.
  const middle = useRef(Infinity);
  const [areSeen, setAreSeen] = useState(false);
  return {
    areSeen,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // A block at 600 with a height of 800 gives 1000.
      middle.current = layout.y + layout.height / 2;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // With a middle of 1000, an offset of 1000 is not enough but 1001 is. The state is never set
      // back, so the footer stays when the customer scrolls up again.
      if (nativeEvent.contentOffset.y > middle.current) setAreSeen(true);
    },
  };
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
