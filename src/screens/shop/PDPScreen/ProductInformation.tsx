import { StyleSheet, View } from 'react-native';

import { RotatingBanners } from '@/components/RotatingBanners';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { productTypes, SITE_MESSAGES } from '@/text/constants';
import { strings } from '@/text/strings';

import { DeliveryOptions } from './DeliveryOptions';
import { PriceSection } from './PriceSection';
import type { LoadedProduct } from './loadedProduct';
import type { Totals } from './prices';
import { RecommendationSelector } from './recommendations/RecommendationSelector';
import type { SelectorItem } from './recommendations/useItems';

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
  onSelect: (item: SelectorItem) => void;
}

export function ProductInformation({ entry, totals, variants, onSelect }: ProductInformationProps) {
  const { product, selectedProduct, recommendations, bestMatch } = entry;
  const { name, short_description, product_type, product_type_display_name } = selectedProduct;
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
      </View>
      <RecommendationSelector
        recommendations={variants ?? recommendations}
        isColorKit={isColorKit}
        originalProduct={product}
        selected={selectedProduct}
        showQuizCTA={!WITHOUT_QUIZ.includes(product_type)}
        hideVariantsSelector={!FREE_CHOICE.includes(product_type)}
        onPress={onSelect}
      />
      <View style={styles.inset}>
        {!isColorKit && (
          <Text testID={testIds.PDP_SCREEN.description} style={styles.description}>
            {short_description}
          </Text>
        )}
        <PriceSection entry={entry} totals={totals} />
        <DeliveryOptions code={product.code} />
        {!!bestMatch && (
          <Text style={styles.bestMatch}>
            {texts.bestMatchPrefix} {bestMatch}
          </Text>
        )}
      </View>
      <RotatingBanners isImage topics={[SITE_MESSAGES.BANNER, 'pdp']} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: spacing['2xl'] },
  names: { gap: spacing['4xs'], marginBottom: spacing.lg },
  inset: { marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
  description: { marginBottom: spacing.lg },
  bestMatch: {
    marginTop: spacing['2xl'],
    paddingBottom: spacing['2xl'],
    borderBottomWidth: 1,
    borderColor: Colors.uiColor5,
  },
});
