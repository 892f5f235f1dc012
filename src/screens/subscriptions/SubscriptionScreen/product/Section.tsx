import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

/** A titled part of the page, over a rule. */
export function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.section}>
      <Text type="P1_B" role="heading" accessibilityLabel={title} accessibilityHint={title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: spacing['4xs'],
    paddingBottom: spacing.xl,
    borderBottomWidth: 1,
    borderBottomColor: Colors.uiColor5,
  },
});
