import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

interface PriceDisplayProps {
  price?: number | null;
  /** What is paid in the end; the price before is struck through. */
  finalPrice?: number;
  isFree?: boolean;
  showOutofStock?: boolean;
}

export function PriceDisplay({ price, finalPrice, isFree, showOutofStock = false }: PriceDisplayProps) {
  if (isFree) {
    return (
      <View style={[styles.row, styles.free]}>
        <Text type={showOutofStock ? 'P3_B' : 'P1_B'} style={showOutofStock && styles.faded}>
          {strings.FREE}
        </Text>
        {showOutofStock && <Text type="P3_B"> {strings.COMMON.outOfStock.toUpperCase()}</Text>}
      </View>
    );
  }

  const hasFinalPrice = typeof finalPrice === 'number' && !Number.isNaN(finalPrice);
  return (
    <View style={styles.row}>
      {!!price && (
        <Text type="H2_R" style={hasFinalPrice && styles.replaced}>
          {formatPrice(price)}
        </Text>
      )}
      {hasFinalPrice && (
        <Text type="P1_B" color={Colors.brandColor3}>
          {formatPrice(finalPrice)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  free: { paddingVertical: spacing['2xs'], gap: 0 },
  faded: { opacity: 0.5 },
  replaced: { textDecorationLine: 'line-through' },
});
