/*
 * Draws one line of an order: picture, name and price and, for products, description and quantity.
 * The same content is wrapped either in a button that opens the product's page or in a plain view.
 * The remove button stands beside that wrapper, not inside it, so pressing it doesn't open the
 * page. Removal is only reported to the parent, which answers through isItemBeingRemoved.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { borderRadius, Colors, spacing } from '@/components/tokens';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

export interface ListedItem {
  id: number;
  type: 'service' | 'product';
  name: string;
  /** Names a product's page. */
  code?: string;
  /** A product without one can't be removed. */
  key?: string;
  /** Of the whole line. */
  price?: number;
  /**
   * Shown for products only; 0 is treated like a missing quantity.
   */
  quantity?: number;
  /**
   * Shown for products only and cut to two lines.
   */
  description?: string;
  /** An address, or a picture of the app's own. */
  image?: ImageSource;
}

export interface ItemCellProps {
  item: ListedItem;
  testID?: string;
  /** No row leads to its product. */
  disabled?: boolean;
  /**
   * Without a handler no remove button appears, and the description may use the full width.
   */
  onRemove?: (item: ListedItem) => void;
  /**
   * Swaps the button's text for a spinner and disables it, so a second press can't ask for the
   * same removal again.
   */
  isItemBeingRemoved?: boolean;
}

export function ItemCell({
  item,
  testID = testIds.ITEM_CELL,
  disabled = false,
  onRemove,
  isItemBeingRemoved = false,
}: ItemCellProps) {
  const { handleGoToPDPScreen } = useNavigateShop();
  const { name, price, quantity, description, image } = item;
  // Gates the page link, description, quantity and remove button; a service has none of them.
  const isProduct = item.type === 'product';

  // A non-empty string becomes { uri }, a picture of the app passes through unchanged, and an
  // empty or missing image ends at the placeholder. The double negation on price and quantity
  // matters: a bare 0 would be left as a child of a View, and React Native refuses text outside a
  // Text. So a price of 0 shows nothing.
  const line = (
    <>
      <Image
        source={(typeof image === 'string' && image ? { uri: image } : image) || images.ITEM_PLACEHOLDER}
        defaultSource={images.ITEM_PLACEHOLDER}
        style={styles.image}
      />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text type="H3" style={styles.name}>
            {name}
          </Text>
          {!!price && <Text type="H3">{formatPrice(price)}</Text>}
        </View>
        {isProduct && !!description && (
          <Text type="P2" color={Colors.textColor4} numberOfLines={2} style={onRemove && styles.besideRemove}>
            {description}
          </Text>
        )}
        {isProduct && !!quantity && <Text type="P2">{`${strings.CHECKOUT.quantity}${quantity}`}</Text>}
      </View>
    </>
  );

  // The plain wrapper is marked accessible so that a screen reader takes the line as one element,
  // as it does with the button.
  return (
    <View testID={testID} style={styles.cell}>
      {isProduct && !disabled ? (
        <TouchableOpacity role="button" style={styles.row} onPress={() => handleGoToPDPScreen(item.code)}>
          {line}
        </TouchableOpacity>
      ) : (
        <View accessible style={styles.row}>
          {line}
        </View>
      )}
      {isProduct && onRemove && !!item.key && (
        <TouchableOpacity
          role="button"
          accessibilityLabel={`${strings.REMOVE} ${name}`}
          disabled={isItemBeingRemoved}
          hitSlop={spacing.md}
          style={styles.remove}
          onPress={() => onRemove(item)}
        >
          {isItemBeingRemoved ? (
            <ActivityIndicator color={Colors.ctaColor2} />
          ) : (
            <Text type="P2" color={Colors.ctaColor2}>
              {strings.REMOVE.toUpperCase()}
            </Text>
          )}
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The remove button lies over the line's bottom right corner; besideRemove holds the description
 * to 75% of the width to keep out from under it.
 */
const styles = StyleSheet.create({
  cell: { marginTop: spacing.lg },
  row: { flexDirection: 'row', gap: spacing.lg },
  image: { width: 90, height: 90, borderRadius: borderRadius.sm },
  texts: { flex: 1, gap: spacing['2xs'], paddingTop: spacing['4xs'] },
  heading: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  name: { flexShrink: 1, textTransform: 'uppercase' },
  besideRemove: { width: '75%' },
  remove: { position: 'absolute', right: 0, bottom: spacing.sm },
});
