/*
 * Draws the strip at the foot of a perk's box, a bold title and a right-aligned subtitle beside
 * it, set off by a thin line on top.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { SubscriptionPerkFooter } from '@/data/records/subscription';

export const PerkFooter = ({ title, subtitle }: SubscriptionPerkFooter) => (
  <View style={styles.footer}>
    <Text type="P2_B">{title}</Text>
    <Text type="P2" textAlign="right" style={styles.subtitle}>
      {subtitle}
    </Text>
  </View>
);

/**
 * The subtitle takes the width the title leaves, and wraps within it.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    borderTopWidth: 1,
    borderColor: Colors.uiColor5,
  },
  subtitle: { flex: 1 },
});
