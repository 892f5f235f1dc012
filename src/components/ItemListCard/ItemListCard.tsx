/*
 * Lists named prices under a title on a framed card. An item with a non-empty code gets a remove
 * button that hands this code to the parent. The card never drops a line itself; it goes once the
 * parent passes new items.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { FramedCard } from '@/components/Card';
import { Column, Row } from '@/components/Grid';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

/**
 * A price may be negative: -12.5 reads "-$12.50". A missing one is still handed to formatPrice.
 */
type PricedItem = { name: string; price?: number; code?: string };

type ItemListCardProps = {
  title: string;
  /**
   * Codes serve as React keys and must not repeat; items without one are keyed by their position.
   */
  items: PricedItem[];
  onRemoveItem: (code: string) => void;
};

/** Priced items; those with a code can be removed. */
export const ItemListCard = ({ title, items, onRemoveItem }: ItemListCardProps) => (
  <FramedCard noShadow>
    <Column gap={spacing['2xs']}>
      <Text type="P3" color={Colors.textColor3}>
        {title}
      </Text>
      {items.map((item, index) => (
        <ItemLine key={item.code || index} {...item} onRemoveItem={onRemoveItem} />
      ))}
    </Column>
  </FramedCard>
);

/**
 * The name shrinks and wraps to two lines, while the price column keeps its width.
 */
const ItemLine = ({
  name,
  price,
  code,
  onRemoveItem,
}: PricedItem & Pick<ItemListCardProps, 'onRemoveItem'>) => (
  <Row mainAxisAligment="space-between">
    <Text type="P3" numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    <Column flex={0} crossAxisAlignment="flex-end">
      <Text type="P3_B">{formatPrice(price)}</Text>
      {!!code && (
        <Button
          title={strings.COMMON.remove}
          onPress={() => onRemoveItem(code)}
          textType="P3"
          inverseStyle
          noBorders
          hitSlop={10}
          style={styles.remove}
          textStyle={styles.removeText}
        />
      )}
    </Column>
  </Row>
);

/**
 * The zeroed margin, height and padding reduce the button to its text; its hitSlop of 10 widens
 * the touch area again.
 */
const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  remove: { marginTop: 0, minHeight: 0, paddingHorizontal: 0 },
  removeText: {
    textDecorationLine: 'underline',
    textTransform: 'capitalize',
    fontSize: 14,
  },
});
