/*
 * Draws a tappable label in capitals, underlined unless noUnderline is set. Disabling it both
 * blocks the press and changes the colour.
 */
import type { GestureResponderEvent } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';

type TextButtonProps = {
  text?: string;
  onTap?: (event: GestureResponderEvent) => void;
  noUnderline?: boolean;
  disabled?: boolean;
};

/**
 * The touch area reaches 15 beyond the label on each side. Capitals come from the style alone, so
 * the text itself stays as given.
 */
export const TextButton = ({ text, onTap, noUnderline = false, disabled = false }: TextButtonProps) => (
  <Pressable onPress={onTap} disabled={disabled} accessibilityRole="button" hitSlop={15}>
    <Text
      type="P2_B"
      color={disabled ? Colors.uiColor6 : Colors.ctaColor1}
      style={[!noUnderline && styles.withUnderline, styles.text]}
    >
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  withUnderline: { textDecorationLine: 'underline' },
  text: { textTransform: 'uppercase' },
});
