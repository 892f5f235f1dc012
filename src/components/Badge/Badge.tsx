/*
 * Wraps its children in a rounded pill of the caller's color. The pill grows with its content up
 * to a width of 170, and the color is merged last, over the fixed shape.
 */
import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { borderRadius, spacing } from '@/components/tokens';

type BadgeProps = PropsWithChildren<{ backgroundColor: ColorValue }>;

export const Badge = ({ backgroundColor, children }: BadgeProps) => (
  <View style={[styles.badge, { backgroundColor }]}>{children}</View>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: spacing['2xs'],
    paddingVertical: spacing['4xs'],
    borderRadius: borderRadius['4xl'],
    maxWidth: 170,
    alignItems: 'center',
  },
});
