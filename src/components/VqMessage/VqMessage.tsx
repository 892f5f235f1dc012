import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { borderRadius, Colors, spacing } from '@/components/tokens';

interface VqMessageProps {
  text: string;
  /** Bold, and runs straight into the text. */
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/** A dark box for what the customer must not overlook. */
export const VqMessage = ({ text, title, style }: VqMessageProps) => (
  <View style={[styles.box, style]}>
    <Text color={Colors.uiColor1}>
      {title && (
        <Text type="P1_B" color={Colors.uiColor1}>
          {title}
        </Text>
      )}
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.textColor1, borderRadius: borderRadius.md, padding: spacing['2xl'] },
});
