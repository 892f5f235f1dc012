/*
 * Sets the spacing of a membership screen: an outer column with side padding and wide gaps, and a
 * block that puts a heading above its children.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { spacing } from '@/components/tokens';

/** What lies below a membership's banner: its blocks, one under the other. */
export const Sections = ({ children }: PropsWithChildren) => <View style={styles.sections}>{children}</View>;

/**
 * The role makes screen readers announce the title as a heading.
 */
export const SubscriptionScreenSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Text type="H2" role="heading">
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Distances come from gap, so a child that renders nothing leaves no hole.
 */
const styles = StyleSheet.create({
  sections: { gap: spacing['2xl'], paddingTop: spacing['2xl'], paddingHorizontal: spacing.lg },
  section: { gap: spacing.xs },
});
