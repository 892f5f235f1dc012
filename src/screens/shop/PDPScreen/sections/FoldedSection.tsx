import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '@/components/SectionHeader';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';

export function FoldedSection({ title, children }: PropsWithChildren<{ title: string }>) {
  const [collapsed, setCollapsed] = useState(true);
  return (
    <View style={styles.section}>
      <SectionHeader title={title} collapsed={collapsed} onPress={() => setCollapsed(!collapsed)} />
      {!collapsed && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    borderBottomWidth: 8,
    borderColor: Colors.uiColor4,
  },
  content: { gap: spacing.lg, paddingBottom: spacing['2xl'] },
});
