import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import type { TextVariant } from '@/components/tokens';
import { Colors } from '@/components/tokens';

interface LinkTextProps {
  text: string;
  type?: TextVariant;
  onPress: () => void;
}

/** An underlined text to press. A box of its own lets the keyboard reach it. */
export const LinkText = ({ text, type = 'P3_B', onPress }: LinkTextProps) => (
  <TouchableOpacity role="link" hitSlop={12} onPress={onPress}>
    <Text type={type} color={Colors.brandColor1} style={styles.text}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({ text: { textDecorationLine: 'underline' } });
