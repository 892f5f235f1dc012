/*
 * Shows a card whose title row opens and closes the content below it.
 */
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Chevron } from '@/components/Chevron';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { containerStyles, spacing } from '@/components/tokens';

export function CollapsableSection({ title, children }: PropsWithChildren<{ title: string }>) {
  // Closed at first. Closed content is unmounted, not hidden, so state inside the children is lost
  // on closing.
  const [isOpen, setOpen] = useState(false);
  return (
    <Card style={styles.card}>
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.top}
      >
        <Text type="H3">{title}</Text>
        <Chevron direction={isOpen ? 'up' : 'down'} />
      </TouchableOpacity>
      {isOpen && <View style={styles.content}>{children}</View>}
    </Card>
  );
}

/**
 * The card has no padding of its own, so the title row reacts to taps right up to the edges. The
 * content drops its top padding because the row already leaves that gap.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  top: { ...containerStyles.centerSpacedRowContainer, padding: spacing.lg },
  content: { padding: spacing.lg, paddingTop: 0, gap: spacing.sm },
});
