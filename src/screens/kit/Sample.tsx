/*
 * Stacks a title and the control it describes with a small gap, so that the sample groups share
 * one layout and leave spacing between samples to their parent.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';

/** One state of a control, with its name above. */
export const Sample = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.sample}>
    <Text type="P2" color={Colors.textColor3}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ sample: { gap: spacing['2xs'] } });
