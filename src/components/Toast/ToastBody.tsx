import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';

export interface ToastBodyContent {
  message: string;
  expandibleMsg: string;
  /** Without them the longer message can't be opened. */
  expandibleLabels?: { expanded: string; closed: string };
}

export function ToastBody({ message, expandibleMsg, expandibleLabels }: ToastBodyContent) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View>
      <Text type="P2">{message}</Text>
      {expandibleLabels && (
        <TouchableOpacity
          role="button"
          aria-expanded={isExpanded}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text type="P3_B" style={styles.label}>
            {isExpanded ? expandibleLabels.expanded : expandibleLabels.closed}
          </Text>
        </TouchableOpacity>
      )}
      {isExpanded && <Text type="P2">{expandibleMsg}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center' },
  label: { textDecorationLine: 'underline' },
});
