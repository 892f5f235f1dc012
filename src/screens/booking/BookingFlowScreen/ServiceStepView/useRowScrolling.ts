import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** A closed card and the gap above it. */
const ROW_HEIGHT = 168;

/** Brings a tapped row to the top. Rows above it are counted, not measured: one of them is just closing. */
export function useRowScrolling() {
  const scrollView = useRef<ScrollView>(null);
  const headerHeight = useRef(0);
  return {
    scrollView,
    measureHeader({ nativeEvent }: LayoutChangeEvent) {
      headerHeight.current = nativeEvent.layout.height;
    },
    scrollToRow(row: number) {
      // Once the card has opened: before that the list may be too short to scroll so far.
      requestAnimationFrame(() =>
        scrollView.current?.scrollTo({ y: headerHeight.current + row * ROW_HEIGHT }),
      );
    },
  };
}
