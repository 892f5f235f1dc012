/*
 * Lays variants out in a scrolling line or in a grid of three columns, under an optional title. It
 * holds no selection of its own: the parent passes `selected` and hears of a press through
 * `onPress`, which hands back the whole item in the caller's own type. Items are told apart by
 * `id`, so ids must be unique within a list.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import { Variant } from './Variant';

export interface VariantItem {
  id: number;
  text?: string | null;
  image?: string | null;
  /** Drawn in place of the image. */
  CustomImage?: ReactElement;
  inventory_status?: string | null;
}

interface VariantSelectorProps<Item extends VariantItem> {
  items: readonly Item[];
  title?: string;
  /**
   * Just the id is compared, so another object with the same id marks the item too. Null marks
   * none.
   */
  selected?: { id: number } | null;
  onPress: (item: Item) => void;
  /** A line to scroll through, or else a grid. */
  isHorizontal?: boolean;
  indicateOutOfStock?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shades, or other variants of a product, as round swatches. */
export function VariantSelector<Item extends VariantItem>({
  items,
  title,
  selected,
  onPress,
  isHorizontal = true,
  indicateOutOfStock = false,
  style,
}: VariantSelectorProps<Item>) {
  // `extraData` names the selection as something that the rows depend on, since `items` may stay
  // the same array when another variant is chosen.
  return (
    <View style={style}>
      {!!title && (
        <Text type="P2" style={styles.title}>
          {title}
        </Text>
      )}
      <FlatList
        accessibilityLabel={strings.PDP_SCREEN.recommendationsLabel}
        accessibilityHint={strings.PDP_SCREEN.recommendationsLabel}
        data={items}
        extraData={selected?.id}
        keyExtractor={({ id }) => String(id)}
        {...(isHorizontal ? LINE : GRID)}
        renderItem={({ item }) => (
          <Variant
            item={item}
            isSelected={item.id === selected?.id}
            isInGrid={!isHorizontal}
            indicateOutOfStock={indicateOutOfStock}
            testID={testIds.VARIANT_SELECTOR.button}
            onPress={() => onPress(item)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION, marginBottom: spacing.sm },
  line: { paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION, gap: spacing.sm },
  grid: { gap: spacing.lg },
});

/**
 * `LINE` and `GRID` read `styles` as the module loads, so they must stay below it. FlatList
 * refuses a change of `numColumns` while mounted, so `isHorizontal` has to keep its value for as
 * long as the list is shown.
 */
const LINE = {
  horizontal: true,
  bounces: false,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: styles.line,
};
/**
 * The gap parts the rows; the column width comes from the third that each variant takes when
 * `isInGrid` is set.
 */
const GRID = { numColumns: 3, contentContainerStyle: styles.grid };
