import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { borderRadius, Colors, containerStyles, responsiveValue, spacing } from '@/components/tokens';
import type { SubscriptionItem } from '@/data/records/storedSubscription';
import { getSubscriptionMainProduct } from '@/data/selectors/subscriptionPredicates';

const MOST_PICTURES = 4;

export function NextShipmentPreview({ items }: { items: SubscriptionItem[] }) {
  const main = getSubscriptionMainProduct({ items });
  const addOns = items.filter(({ isAttachment }) => isAttachment).slice(0, MOST_PICTURES - 1);
  return (
    <View style={styles.row}>
      {main && <Picture item={main} size={64} />}
      {addOns.map((item, place) => (
        <Picture key={place} item={item} size={ADD_ON_SIZE} />
      ))}
      {items.length > MOST_PICTURES && (
        <View style={styles.more}>
          <Text type="H2">{`+${items.length - MOST_PICTURES}`}</Text>
        </View>
      )}
    </View>
  );
}

const Picture = ({ item: { product }, size }: { item: SubscriptionItem; size: number }) => (
  <Image
    accessibilityLabel={product.name}
    source={product.images?.small ? { uri: product.images.small } : images.ITEM_PLACEHOLDER}
    resizeMode="contain"
    style={{ width: size, height: size, borderRadius: borderRadius.sm }}
  />
);

const ADD_ON_SIZE = responsiveValue({ sm: 40, md: 48, lg: 48 });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'], marginTop: spacing['2xs'] },
  more: {
    ...containerStyles.centerContainer,
    width: ADD_ON_SIZE,
    height: ADD_ON_SIZE,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor11,
  },
});
