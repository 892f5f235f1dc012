/*
 * Shows the recommended products in two columns, each with a button that adds that product by its
 * id. The list holds no state: the button of each card is worked out from bag and pendingIds, so
 * it goes from add to loading to added as the caller's arrays change.
 */
import { FlatList, StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { ShopItem } from '@/components/ShopItem';
import { DEFAULT_HORIZONTAL_SEPARATION, HALF_SIZE_WIDTH, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { FeaturedProductEmptyState } from './FeaturedProductEmptyState';
import type { OfferedProduct } from './useOffers';

const texts = strings.RECOMMENDED;

interface RecommendedProductListProps {
  recommendedProducts: readonly OfferedProduct[];
  /** Ids of what the bag holds. */
  bag: readonly number[];
  /** The one that is being added. */
  pendingIds: number[];
  addToBag: (id: number) => void;
}

export function RecommendedProductList({
  recommendedProducts,
  bag,
  pendingIds,
  addToBag,
}: RecommendedProductListProps) {
  // The inline renderItem is a new function on each render, which makes the FlatList redraw its
  // cards when only bag or pendingIds has changed. A stable function would need extraData for
  // that.
  return (
    <FlatList
      accessibilityLabel={texts.productsKey}
      accessibilityHint={texts.productsKey}
      numColumns={2}
      data={recommendedProducts}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={FeaturedProductEmptyState}
      contentContainerStyle={styles.content}
      columnWrapperStyle={styles.row}
      renderItem={({ item }) => {
        const isAdded = bag.includes(item.id);
        const isPending = pendingIds.includes(item.id);
        // Being in the bag wins over being added: with bag [130] and pendingIds [130, 140], 130
        // reads as added and 140 as loading, and both buttons are disabled.
        return (
          <ShopItem
            item={item}
            showPrice
            style={styles.card}
            imageStyle={styles.picture}
            buttonTitle={isAdded ? texts.added : isPending ? strings.COMMON.loading : texts.addToBag}
            buttonImage={isAdded ? images.WHITE_CHECK_ICON : undefined}
            disabledButton={isAdded || isPending}
            onButtonPress={() => addToBag(item.id)}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: DEFAULT_HORIZONTAL_SEPARATION, gap: spacing['2xl'] },
  row: { gap: spacing['2xs'] },
  card: { width: HALF_SIZE_WIDTH, marginLeft: 0 },
  picture: { width: HALF_SIZE_WIDTH, height: HALF_SIZE_WIDTH },
});
