/*
 * Shows the featured product of the cross-sell: pictures, category, name, description and price.
 * It has no button of its own, as adding is left to the page around it. An empty state or a loader
 * takes its place when there is no product or an add is running.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageSlider } from '@/components/ImageSlider';
import { Loader } from '@/components/Loader';
import { PriceDisplay } from '@/components/PriceDisplay';
import { Text } from '@/components/Text';
import { DEFAULT_HORIZONTAL_SEPARATION, SCREEN_HEIGHT, SCREEN_WIDTH, spacing } from '@/components/tokens';
import type { ShopProduct } from '@/data/records/shop';
import { addToCart } from '@/data/requests/bag';
import { useLoading } from '@/data/store/requestStatus';
import { strings } from '@/text/strings';

import { FeaturedProductEmptyState } from './FeaturedProductEmptyState';

const label = strings.RECOMMENDED.featuredKey;
/** It leaves room for headers, name, price and buttons. */
const PICTURE_SIZE = Math.min(SCREEN_WIDTH, SCREEN_HEIGHT - 420);

export function FeaturedProduct({ product }: { product: ShopProduct | null }) {
  // This follows the add request as a whole, so adding a product from the other tab brings up the
  // loader here too.
  const isAdding = useLoading(addToCart);
  // Checked before the loader, so the empty state stays put during an add.
  if (!product) return <FeaturedProductEmptyState />;
  if (isAdding) return <Loader fullScreen />;

  // A product without large carousel pictures gives an empty list, not an error.
  const pictures = product.imagery?.pdpCarouselLarge?.map(({ url }) => ({ uri: url })) ?? [];
  // The picture is a square limited by both sides of the screen: 375 by 667 gives 667 - 420 = 247,
  // while 390 by 844 leaves 424 and so uses the full width of 390.
  return (
    <ScrollView accessibilityLabel={label} accessibilityHint={label} style={styles.page}>
      <ImageSlider images={pictures} imagesLarge={pictures} size={PICTURE_SIZE} />
      <View style={styles.texts}>
        <Text type="H3">{product.category}</Text>
        <Text type="H1">{product.name}</Text>
        <Text>{product.short_description}</Text>
        <PriceDisplay price={product.price} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  texts: { padding: DEFAULT_HORIZONTAL_SEPARATION, gap: spacing['2xs'] },
});
