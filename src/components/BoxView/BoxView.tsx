/*
 * Puts its children on a rounded, colored surface, with padding unless noPadding is set. The
 * surface clips what reaches beyond its corners. A border is drawn only when a color is given for
 * it, as a separate frame that lets touches through to the content.
 */
import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { borderRadius, Colors, spacing } from '@/components/tokens';

type BoxViewProps = PropsWithChildren<{
  /**
   * For content that should reach the edges, such as a picture that the corners then cut.
   */
  noPadding?: boolean;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
}>;

export function BoxView({
  noPadding = false,
  backgroundColor = Colors.uiColor3,
  borderColor,
  children,
}: BoxViewProps) {
  return (
    <View style={[styles.box, { backgroundColor }, !noPadding && styles.padding]}>
      {children}
      {borderColor && <View style={[styles.frame, { borderColor }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: borderRadius.sm, overflow: 'hidden' },
  padding: { padding: spacing.xl },
  // Over the content, so that a border never moves it.
  frame: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: borderRadius.sm,
    pointerEvents: 'none',
  },
});
