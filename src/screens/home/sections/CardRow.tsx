import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { spacing } from '@/components/tokens';

/** A few cards side by side, from edge to edge, with room for their shadows. */
export const CardRow = (props: ScrollViewProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.cards}
    {...props}
  />
);

const styles = StyleSheet.create({
  cards: {
    gap: spacing.lg,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing['3xs'],
    paddingBottom: spacing.xs,
  },
});
