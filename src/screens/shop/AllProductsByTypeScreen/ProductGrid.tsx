/*
 * Lays products out in two columns of equal cards, for the screens that list a type or a category.
 * The caller brings the items, the press handler and, if wanted, a header and a refresh control;
 * the grid itself holds no state. Rows are rendered a few at a time to keep long lists light.
 */
import type { ComponentProps, ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { ListedProduct } from '@/components/ShopItem';
import { ShopItem } from '@/components/ShopItem';
import { testIds } from '@/components/testIds';
import { SCREEN_WIDTH, spacing } from '@/components/tokens';

import { listed } from '../listed';

/**
 * The 40 is what the styles below take from a row: 12 of padding on both sides and 4 of margin on
 * both sides of two cards, 24 + 16. A screen 390 wide gives cards of 175. Change those styles and
 * this number together, or the rows no longer fit the width.
 */
const CARD_WIDTH = (SCREEN_WIDTH - 40) / 2;
/** So many fill the tallest phone below the headers. */
const ROWS_IN_SIGHT = 3;

interface ProductGridProps {
  items: readonly ListedProduct[];
  onItemPress: ComponentProps<typeof ShopItem>['onPress'];
  screenId: string;
  header?: ReactElement;
  refreshControl?: ComponentProps<typeof FlatList>['refreshControl'];
}

export function ProductGrid({ items, onItemPress, screenId, header, refreshControl }: ProductGridProps) {
  // The index in the key keeps two entries with the same code, or with none, apart. With two
  // columns the list counts rows, so the first render holds three rows, or six cards.
  return (
    <FlatList
      testID={screenId}
      accessibilityLabel={screenId}
      accessibilityHint={screenId}
      numColumns={2}
      data={listed(items)}
      keyExtractor={({ code, type }, index) => `${code || type}_${index}`}
      ListHeaderComponent={header}
      refreshControl={refreshControl}
      initialNumToRender={ROWS_IN_SIGHT}
      maxToRenderPerBatch={ROWS_IN_SIGHT}
      windowSize={7}
      contentContainerStyle={styles.content}
      columnWrapperStyle={styles.row}
      renderItem={({ item }) => (
        <ShopItem
          item={item}
          testID={`${item.code || item.type}-${testIds.SHOP_ITEM.item}`}
          style={styles.card}
          imageStyle={styles.picture}
          onPress={onItemPress}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing['4xl'] },
  row: { paddingHorizontal: 12 },
  // Each side by its name: a card of the shop's rows has a left margin of its own.
  card: { width: CARD_WIDTH, marginLeft: 4, marginRight: 4, marginVertical: 13 },
  picture: { width: CARD_WIDTH, height: CARD_WIDTH },
});
