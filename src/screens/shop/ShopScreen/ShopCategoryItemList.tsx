/*
 * Draws one category of the shop: its name, a button to the screen with all its products, and a
 * sideways list of the first few. Memoising spares it a redraw while its props stay identical, so
 * the parent has to pass the same items and the same press handler from one render to the next. A
 * tapped product goes straight to that handler.
 */
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import type { ListedProduct } from '@/components/ShopItem';
import { ShopItem } from '@/components/ShopItem';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, containerStyles, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { go } from '@/navigation/go';
import { SEE_ALL_PRODUCTS_CATEGORY_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { listed } from '../listed';

/**
 * Applied after `listed`, so the places are filled from its result: 11 items are cut to 8, and 5
 * stay 5.
 */
const MOST_ITEMS = 8;
const texts = strings.SHOP;

interface ShopCategoryItemListProps {
  /**
   * Serves as more than a heading: it is the parameter for the see-all screen and part of the keys
   * and test ids.
   */
  categoryName: string;
  /**
   * When absent, an empty list takes its place: the heading and the button still show, above a row
   * without products.
   */
  items?: readonly ListedProduct[];
  /**
   * A function made anew at each render would undo the memoising for each category on the screen.
   */
  handleOnItemPress: (code?: string, type?: string) => void;
  /**
   * Asks for a line below the row; the shop leaves it out after its last category.
   */
  separator: boolean;
}

/** The first items of a category in a row, and the way to all of them. */
export const ShopCategoryItemList = memo(function ShopCategoryItemList({
  categoryName,
  items = [],
  handleOnItemPress,
  separator,
}: ShopCategoryItemListProps) {
  const label = strings.formatString(texts.shopCategorySectionAccessibility, categoryName);
  const listLabel = strings.formatString(texts.shopProductListAccessibility, categoryName);
  return (
    <View accessibilityLabel={label} accessibilityHint={label}>
      <View style={styles.header}>
        <Text type="H2" testID={`${testIds.SHOP_SCREEN.categoryName}-${categoryName}`} style={styles.name}>
          {categoryName}
        </Text>
        <Button
          secondary
          noBorders
          title={texts.seeAll}
          testID={testIds.SHOP_SCREEN.onSeeAllButton}
          onPress={() => go(SEE_ALL_PRODUCTS_CATEGORY_SCREEN, { category: categoryName })}
        />
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityLabel={listLabel}
        accessibilityHint={listLabel}
        data={listed(items).slice(0, MOST_ITEMS)}
        initialNumToRender={2}
        keyExtractor={(_, index) => `${categoryName}_${index}`}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <ShopItem
            item={item}
            testID={`${item.code || item.type}-${testIds.SHOP_ITEM.item}`}
            onPress={handleOnItemPress}
          />
        )}
      />
      {separator && <View style={styles.separator} />}
    </View>
  );
});

/**
 * The name may shrink, so a long one wraps beside the see-all button and doesn't push it out of
 * the header.
 */
const styles = StyleSheet.create({
  header: {
    ...containerStyles.rowWithSpaceBetween,
    alignItems: 'center',
    marginTop: spacing['2xl'],
    marginBottom: spacing['2xs'],
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
  name: { flexShrink: 1 },
  row: { paddingRight: DEFAULT_HORIZONTAL_SEPARATION },
  separator: { height: 0.5, marginTop: 36, backgroundColor: Colors.uiColor5 },
});
