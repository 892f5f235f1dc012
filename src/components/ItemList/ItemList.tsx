/*
 * Renders the lines of an order in a scroll view, under an optional title that counts them.
 * Settings for the cells are passed on unchanged to every cell, and all cells are mounted at once.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { ItemCellProps, ListedItem } from './ItemCell';
import { ItemCell } from './ItemCell';

export type { ListedItem };

/**
 * Cell props apply to the whole list: with isItemBeingRemoved set, every removable row shows a
 * spinner.
 */
interface ItemListProps extends Omit<ItemCellProps, 'item'> {
  /**
   * Type and id together form the React key, so "service 7" and "product 7" may coexist, but the
   * pair must not repeat.
   */
  items: readonly ListedItem[];
  scrollEnabled?: boolean;
  /** Whether a title counts the items. */
  showTotal?: boolean;
}

/** The lines of an order: services and products. */
export function ItemList({ items, scrollEnabled = true, showTotal = true, testID, ...cell }: ItemListProps) {
  // testID is taken out of the cell props; otherwise the spread would overwrite each cell's own id
  // with the list's.
  return (
    <ScrollView
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={false}
      testID={testID}
      accessibilityLabel={strings.CHECKOUT.productList}
      accessibilityHint={strings.CHECKOUT.productList}
      style={styles.list}
    >
      {showTotal && (
        <Text type="H2" role="heading" testID={testIds.CHECKOUT.amount} style={styles.title}>
          {`${items.length} ${strings.CHECKOUT.items}`}
        </Text>
      )}
      {items.map((item) => (
        <ItemCell
          key={`${item.type} ${item.id}`}
          item={item}
          testID={`${testIds.ITEM_CELL}_${item.id}`}
          {...cell}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0 }, title: { marginTop: spacing['2xl'] } });
