/*
 * Draws a placeholder that shrinks into a caption once the field has text. A change of isExpanded
 * starts a timed move of one shared value between 0, the caption, and 1, the field's place; font
 * size and top both follow it.
 */
import { useEffect } from 'react';
import type { ColorValue } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { TextVariant } from '@/components/tokens';
import { MAX_FONT_SCALING, spacing, textStyles } from '@/components/tokens';

import { textInputStyles } from './styles';

interface TextInputPlaceholderProps {
  placeholder?: string;
  /** In the field's place; otherwise a caption at the top of the box. */
  isExpanded: boolean;
  color: ColorValue;
  textType: TextVariant;
}

export function TextInputPlaceholder({
  placeholder,
  isExpanded,
  color,
  textType,
}: TextInputPlaceholderProps) {
  const { fontFamily, fontSize = 16 } = textStyles[textType];
  // With a font size of 16 this is Math.round(11.2), so 11.
  const captionSize = Math.round(fontSize * 0.7);
  // Starts at its final place, so a field that is already filled doesn't animate when it first
  // appears.
  const position = useSharedValue(isExpanded ? 1 : 0);
  useEffect(() => {
    position.value = withTiming(isExpanded ? 1 : 0);
  }, [isExpanded, position]);

  const place = useAnimatedStyle(() => ({
    fontSize: interpolate(position.value, [0, 1], [captionSize, fontSize], 'clamp'),
    top: interpolate(position.value, [0, 1], [spacing['4xs'], spacing.lg], 'clamp'),
  }));

  return (
    <Animated.Text
      maxFontSizeMultiplier={MAX_FONT_SCALING}
      numberOfLines={1}
      style={[textInputStyles.placeholder, { color, fontFamily }, place]}
    >
      {placeholder}
    </Animated.Text>
  );
}
