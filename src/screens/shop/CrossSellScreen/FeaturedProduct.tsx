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
/** What the square picture must leave for headers, texts and buttons. Else name and price come before it. */
const ROOM_BESIDE_PICTURE = 420;

export function FeaturedProduct({ product }: { product: ShopProduct | null }) {
  const isAdding = useLoading(addToCart);
  if (!product) return <FeaturedProductEmptyState />;
  if (isAdding) return <Loader fullScreen />;

  const pictures = product.imagery?.pdpCarouselLarge?.map(({ url }) => ({ uri: url })) ?? [];
  return (
    <ScrollView
      accessibilityLabel={label}
      accessibilityHint={label}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ImageSlider images={pictures} imagesLarge={pictures} />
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
  content: {
    flexDirection: SCREEN_HEIGHT - SCREEN_WIDTH < ROOM_BESIDE_PICTURE ? 'column-reverse' : 'column',
  },
  texts: { padding: DEFAULT_HORIZONTAL_SEPARATION, gap: spacing['2xs'] },
});
