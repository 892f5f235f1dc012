import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager, useAutoPlay } from '@/components/Pager';
import { spacing } from '@/components/tokens';

const defaultItemSpacing = spacing['2xs'];

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (entry: { item: Item; index: number }) => ReactNode;
  itemWidth: number;
  itemHeight: number;
  /** Milliseconds between two moves, and whether the first page follows the last. */
  autoPlay?: { interval: number; loop?: boolean };
}

export function Carousel<Item>({ data, renderItem, itemWidth, itemHeight, autoPlay }: CarouselProps<Item>) {
  const pages = useAutoPlay({ pageCount: data.length, ...autoPlay });
  return (
    <Pager
      {...pages}
      pageWidth={itemWidth + defaultItemSpacing}
      reach={2}
      style={{ height: itemHeight }}
      renderPage={(page) => (
        <View style={[styles.page, page > 0 && styles.spaced]}>
          {renderItem({ item: data[page]!, index: page })}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spaced: { paddingHorizontal: defaultItemSpacing / 2 },
});
