/*
 * Offers one add-on product on a product page, with a question or recommendation, a picture, a
 * price and a button. The component sends nothing itself: a press hands the add-on's id to
 * `onAddToOrder`. It only watches the `addToCart` request to show that adding is under way.
 */
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { ShortButton } from '@/components/ShortButton';
import { Text } from '@/components/Text';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import type { RecommendedAddOn as Offer } from '@/data/records/productPage';
import { addToCart } from '@/data/requests/bag';
import { useLoading } from '@/data/store/requestStatus';
import { removeHTMLTags } from '@/text/productTexts';
import { strings } from '@/text/strings';
import { wordsOf } from '@/text/words';

const texts = strings.PDP_SCREEN.recommendedAddOn;

interface RecommendedAddOnProps {
  recommendedAddOn: Offer;
  /**
   * Gets the id of the add-on, not that of the product whose page is open.
   */
  onAddToOrder: (id: number) => void;
}

export function RecommendedAddOn({ recommendedAddOn, onAddToOrder }: RecommendedAddOnProps) {
  const { id, name, price, thumb, wantText, recommended } = recommendedAddOn;
  // The status is asked for by request alone, without an id, so it doesn't tell this add-on's call
  // from another `addToCart`.
  const isAdding = useLoading(addToCart);
  // `recommended` changes both ends of the sentence: the other title opens a question, so only
  // that one gets a question mark after the bold words. Tags are taken out of `wantText` because a
  // Text would print them as they are. The dollar sign before the price is plain text in JSX, not
  // part of a template.
  return (
    <View
      role="group"
      accessibilityLabel={texts.sectionAccessibilityLabel}
      accessibilityHint={texts.sectionAccessibilityLabel}
      style={styles.block}
    >
      <Text textAlign="center">
        {recommended ? texts.recommendedTitle : texts.title}
        <Text type="P1_B">{removeHTMLTags(wantText)}</Text>
        {!recommended && '?'}
      </Text>
      <Text textAlign="center">{texts.subTitle}</Text>
      <View style={styles.offer}>
        <Image source={{ uri: thumb?.url }} style={styles.picture} />
        <View style={styles.facts}>
          <View style={styles.nameAndPrice}>
            <Text type="P2_B" style={styles.facts}>
              {wordsOf(name).join(' ').toUpperCase()}
            </Text>
            <Text type="P2_B">${price}</Text>
          </View>
          <ShortButton
            inverseStyle
            title={texts.button}
            loading={isAdding}
            testID={texts.accessibilityLabel}
            accessibilityLabel={texts.accessibilityLabel}
            accessibilityHint={strings.formatString(texts.accessibilityHint, name, price)}
            onPress={() => onAddToOrder(id)}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * `facts` serves twice, for the column beside the picture and for the name within it. In both
 * places `flex: 1` takes the width that is left, so a long name wraps instead of pushing the price
 * out.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: spacing.xl, borderBottomWidth: 1, borderColor: Colors.uiColor5 },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    marginTop: spacing.lg,
    paddingTop: spacing.lg,
    borderTopWidth: 1,
    borderColor: Colors.uiColor5,
  },
  picture: { width: 90, height: 90, borderRadius: 4 },
  facts: { flex: 1, gap: spacing['2xs'] },
  nameAndPrice: { ...containerStyles.centerSpacedRowContainer, gap: spacing['2xs'] },
});
