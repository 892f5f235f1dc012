/*
 * Draws one free product as a ShopItem whose button follows from shade alone: with a shade it
 * reads as selected and carries a check, without one it is inverted and invites a choice. The card
 * keeps no state; a press on it goes to onOpen, a press on its button to onSelect.
 */
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { ShopItem } from '@/components/ShopItem';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { borderRadius, cardShadow, Colors, HALF_SIZE_WIDTH, spacing } from '@/components/tokens';
import type { FreeProduct } from '@/data/requests/shop';
import { isOutOfStock } from '@/text/productTexts';
import { strings } from '@/text/strings';

import type { Variation } from './VariantsModal';

const texts = strings.FREE_GIFT_SELECT_SCREEN;

interface FreeProductCardProps {
  item: FreeProduct;
  /** Its shade, where this is the chosen gift. */
  shade?: Variation;
  onOpen: () => void;
  onSelect: () => void;
}

/**
 * showOutofStock needs all variations to be out of stock, so one that is left keeps it off; every
 * is also true for an empty list, so a product without variations counts as out of stock. A shade
 * that lacks an image or a text passes an empty string in its place.
 */
export const FreeProductCard = ({ item, shade, onOpen, onSelect }: FreeProductCardProps) => (
  <ShopItem
    showPrice
    isFree
    item={item}
    testID={testIds.FREE_GIFT_SELECT_SCREEN.shopItem}
    showOutofStock={item.variations.every(isOutOfStock)}
    selectedShade={shade && { image: shade.image ?? '', text: shade.text ?? '' }}
    buttonTitle={shade ? texts.selected : texts.select}
    buttonImage={shade && images.WHITE_CHECK_ICON}
    inverseButton={!shade}
    innerButtonStyle={shade && styles.selected}
    footerContent={
      <Text type="P2_B" textAlign="center" color={Colors.ctaColor1}>
        {strings.COMMON.viewMore}
      </Text>
    }
    style={styles.card}
    imageStyle={styles.picture}
    contentStyle={styles.content}
    onPress={onOpen}
    onButtonPress={onSelect}
  />
);

const styles = StyleSheet.create({
  card: {
    ...cardShadow,
    width: HALF_SIZE_WIDTH,
    marginLeft: 0,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor1,
  },
  picture: {
    width: HALF_SIZE_WIDTH,
    height: HALF_SIZE_WIDTH,
    borderTopLeftRadius: borderRadius.sm,
    borderTopRightRadius: borderRadius.sm,
  },
  content: { flexGrow: 1, gap: spacing['5xs'], paddingHorizontal: spacing.sm, paddingBottom: spacing.sm },
  selected: { backgroundColor: Colors.brandColor1 },
});
