import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { Image } from '@/components/Image';
import { linePicture } from '@/components/OrderProduct';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { borderRadius, Colors, containerStyles } from '@/components/tokens';
import type { OrderItem } from '@/data/records/order';
import { strings } from '@/text/strings';

import { hasPage } from './orderRules';

const texts = strings.ORDER_HISTORY;

interface ThumbnailProps {
  product: OrderItem['product'];
  /** How many further items it stands for. */
  more: number;
  onPress: () => void;
}

export function Thumbnail({ product, more, onPress }: ThumbnailProps) {
  const [hasFailed, setFailed] = useState(false);
  const uri = linePicture(product);
  return (
    <TouchableOpacity
      role="button"
      aria-label={strings.formatString(texts.productImage, product.name)}
      accessibilityHint={strings.formatString(texts.productImageHint, product.name)}
      disabled={!hasPage(product)}
      style={styles.tile}
      onPress={onPress}
    >
      <Image
        source={uri && !hasFailed ? { uri } : images.ITEM_PLACEHOLDER}
        defaultSource={images.ITEM_PLACEHOLDER}
        style={[styles.picture, more > 0 && styles.dimmed]}
        onError={() => setFailed(true)}
      />
      {more > 0 && <Text type="H2" style={styles.more}>{`+${more}`}</Text>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  /** Five of them are a little too wide for the smallest phones. */
  tile: {
    ...containerStyles.centerContainer,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor11,
  },
  picture: { width: 48, height: 48 },
  dimmed: { opacity: 0.3 },
  more: { position: 'absolute' },
});
