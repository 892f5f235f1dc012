import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, borderRadius, Colors, spacing } from '@/components/tokens';

type VariablePricingWrapperProps = PropsWithChildren<{
  variablePricePromoMsg?: string | null;
  backgroundColor?: ColorValue;
  compact?: boolean;
}>;

/** Frames a card and tells below it of a lower price. Without a message the card stands alone. */
export function VariablePricingWrapper({
  variablePricePromoMsg,
  backgroundColor = Colors.uiColor12,
  compact = false,
  children,
}: VariablePricingWrapperProps) {
  // The card keeps its place in the tree, and so its state, when a message comes or goes.
  return (
    <View style={!!variablePricePromoMsg && [compact ? styles.compact : styles.full, { backgroundColor }]}>
      {children}
      {!!variablePricePromoMsg && (
        <View style={styles.pill}>
          <Text type="P2_SLH_B" color={Colors.ctaColor1} textAlign="center">
            {variablePricePromoMsg}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  full: {
    overflow: 'hidden',
    gap: spacing.xl,
    padding: spacing.xs,
    paddingBottom: 2 * spacing.xs,
    borderRadius: borderRadius.xl,
  },
  compact: {
    overflow: 'hidden',
    gap: spacing.xs,
    padding: spacing['4xs'],
    paddingBottom: 2 * spacing['4xs'],
    borderRadius: borderRadius.lg,
  },
  pill: {
    alignSelf: 'center',
    paddingHorizontal: spacing['2xs'],
    borderRadius: borderRadius['4xl'],
    backgroundColor: AppColors.pinkBg,
  },
});
