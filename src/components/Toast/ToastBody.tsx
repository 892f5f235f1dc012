/*
 * Draws the lower part of a toast: a short message and, where labels are given, a toggle that
 * opens a longer one beneath it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';

export interface ToastBodyContent {
  message: string;
  /**
   * Rendered only while opened, so it takes no room before.
   */
  expandibleMsg: string;
  /** Without them the longer message can't be opened. */
  expandibleLabels?: { expanded: string; closed: string };
}

export function ToastBody({ message, expandibleMsg, expandibleLabels }: ToastBodyContent) {
  // Closed at first. The provider gives each toast a new key, so a following toast doesn't inherit
  // an opened body.
  const [isExpanded, setIsExpanded] = useState(false);
  // Each label names the state it is shown in: expanded while the longer message is open, closed
  // otherwise. The chevron and aria-expanded follow the same flag.
  return (
    <View style={styles.body}>
      <Text type="P2">{message}</Text>
      {expandibleLabels && (
        <TouchableOpacity
          role="button"
          aria-expanded={isExpanded}
          hitSlop={10}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text type="P3_B" style={styles.label}>
            {isExpanded ? expandibleLabels.expanded : expandibleLabels.closed}
          </Text>
          <Chevron direction={isExpanded ? 'up' : 'down'} size={14} color={Colors.textColor1} />
        </TouchableOpacity>
      )}
      {isExpanded && <Text type="P2">{expandibleMsg}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: spacing['4xs'] },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'] },
  label: { textDecorationLine: 'underline' },
});
