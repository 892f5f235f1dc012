/*
 * Lays out what the customer reads and chooses between the pictures and the details: names,
 * rating, variants or bundle steps, price, delivery and promotions. It holds no state: the entry,
 * totals and bundle come in as props, and choices go back out through callbacks. A bundle swaps
 * the variant selector for its own steps, so the two are never shown together. The type of the
 * selected product settles most of the other differences.
 */
import type { LayoutChangeEvent } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { SectionBoundary } from '@/components/ErrorBoundary';
import { PromoMessages } from '@/components/PromoMessages';
import { RotatingBanners } from '@/components/RotatingBanners';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { productTypes, SITE_MESSAGES } from '@/text/constants';
import { strings } from '@/text/strings';

import { StarRating } from '../reviews/StarRating';

import { DeliveryOptions } from './DeliveryOptions';
import { PriceSection } from './PriceSection';
import { BundleStep } from './bundle/BundleStep';
import type { Bundle } from './bundle/useBundle';
import type { LoadedProduct } from './loadedProduct';
import type { Totals } from './prices';
import { RecommendationSelector } from './recommendations/RecommendationSelector';
import type { SelectorItem } from './recommendations/useItems';
import { Info } from './sections/Info';
import { MoneyBack } from './sections/MoneyBack';
import { RecommendedAddOn } from './sections/RecommendedAddOn';

/**
 * The two lists below are independent of each other. GLOSS gets both the quiz and the variants,
 * BREVANE only the variants, GLINTLY neither, and COLOR_KIT, being in neither list, the quiz
 * without the variants.
 */
const { COLOR_KIT, BREVANE, GLINTLY, ROOT_TOUCH_UP, GLOSS, HAIR_MASKS, TONELYX } = productTypes;
/** The quiz finds no shade of these. */
const WITHOUT_QUIZ: string[] = [BREVANE, GLINTLY];
/** Their variants can be chosen without the quiz too. */
const FREE_CHOICE: string[] = [BREVANE, ROOT_TOUCH_UP, GLOSS, HAIR_MASKS, TONELYX];

const texts = strings.PDP_SCREEN;

interface ProductInformationProps {
  entry: LoadedProduct;
  totals: Totals;
  /** To choose among in place of the recommendations. */
  variants?: SelectorItem[];
  /**
   * Its steps and its selection are read by the same index, so both must keep the same order and
   * length.
   */
  bundle?: Bundle;
  onSelect: (item: SelectorItem) => void;
  /**
   * Handed to the stars only when there is at least one review; with a count of zero or no review
   * info they get no press handler.
   */
  onRatingPress: () => void;
  /**
   * Called only for a bundle, since the measured block exists only then. The page uses the result
   * to decide when its footer may appear.
   */
  onStepsLayout: (event: LayoutChangeEvent) => void;
  onAddToOrder: (addOnId: number) => void;
}

export function ProductInformation({
  entry,
  totals,
  variants,
  bundle,
  onSelect,
  onRatingPress,
  onStepsLayout,
  onAddToOrder,
}: ProductInformationProps) {
  // The selected product supplies the names, texts and rating, while delivery is looked up with
  // the code of the page's own product. The add-on is tested against undefined rather than for
  // truth, so an id of 0 would still be shown.
  const { product, selectedProduct, recommendations, bestMatch, recommendedAddOn } = entry;
  const { name, short_description, product_type, product_type_display_name, reviewInfo, prodInfo } =
    selectedProduct;
  // A missing list and an empty one both count as no information. Besides hiding the block, this
  // takes away the top margin of the money-back section, which is applied only for BREVANE with
  // information above it.
  const hasInfo = Boolean(prodInfo?.length);
  // A colour kit has its name as a small line above and its short description as the main heading.
  // Other products have the name as the heading and the description further down, so the
  // description appears once in either case.
  const isColorKit = product_type === COLOR_KIT;

  return (
    <View
      accessibilityLabel={texts.productInfoSectionAccessibilityLabel}
      accessibilityHint={texts.productInfoSectionAccessibilityLabel}
      style={styles.section}
    >
      <View style={[styles.inset, styles.names]}>
        {isColorKit && <Text type="H3">{name}</Text>}
        <Text type="H1" role="heading" testID={testIds.PDP_SCREEN.productName}>
          {isColorKit ? short_description : name}
        </Text>
        <Text color={Colors.textColor2}>{product_type_display_name}</Text>
        <StarRating
          rating={reviewInfo?.average}
          reviewsCount={reviewInfo?.count}
          containerStyles={styles.rating}
          onPress={reviewInfo?.count ? onRatingPress : undefined}
        />
      </View>
      {!bundle && (
        <SectionBoundary content={[product, selectedProduct]}>
          <RecommendationSelector
            recommendations={variants ?? recommendations}
            isColorKit={isColorKit}
            originalProduct={product}
            selected={selectedProduct}
            showQuizCTA={!WITHOUT_QUIZ.includes(product_type)}
            hideVariantsSelector={!FREE_CHOICE.includes(product_type)}
            onPress={onSelect}
          />
        </SectionBoundary>
      )}
      {!isColorKit && (
        <Text testID={testIds.PDP_SCREEN.description} style={[styles.inset, styles.description]}>
          {short_description}
        </Text>
      )}
      {bundle && (
        <View onLayout={onStepsLayout}>
          {bundle.steps.map((step, index) => (
            <BundleStep
              key={step.title}
              index={index}
              step={step}
              selected={bundle.selection[index]}
              onSelected={bundle.select}
            />
          ))}
        </View>
      )}
      <View style={styles.inset}>
        <PriceSection entry={entry} totals={totals} />
        <DeliveryOptions code={product.code} />
        {recommendedAddOn?.id !== undefined && (
          <RecommendedAddOn recommendedAddOn={recommendedAddOn} onAddToOrder={onAddToOrder} />
        )}
        {!!bestMatch && (
          <Text style={styles.bestMatch}>
            {texts.bestMatchPrefix} {bestMatch}
          </Text>
        )}
      </View>
      <SectionBoundary content={[entry.promoMessages]}>
        <PromoMessages separator promoMessages={entry.promoMessages} />
      </SectionBoundary>
      {hasInfo && <Info details={prodInfo} showBRV={product_type === BREVANE} />}
      <MoneyBack applyMarginTop={hasInfo && product_type === BREVANE} />
      <SectionBoundary content={[product]}>
        <RotatingBanners isImage topics={[SITE_MESSAGES.BANNER, 'pdp']} />
      </SectionBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: spacing['2xl'], borderBottomWidth: 8, borderColor: Colors.uiColor4 },
  rating: { marginTop: spacing['4xs'], marginBottom: 0 },
  names: { gap: spacing['4xs'], marginBottom: spacing.lg },
  inset: { marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
  description: { marginBottom: spacing.lg },
  bestMatch: {
    marginBottom: spacing.sm,
    marginTop: spacing['2xl'],
    paddingBottom: spacing['2xl'],
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
});
