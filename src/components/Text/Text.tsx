/*
 * Draws text in one of the app's variants, with the font scaling limited.
 */
import type { TextProps as NativeTextProps, TextStyle } from 'react-native';
import { Text as NativeText } from 'react-native';

import type { TextVariant } from '@/components/tokens';
import { Colors, MAX_FONT_SCALING, textStyles } from '@/components/tokens';

export type TextProps = NativeTextProps & {
  type?: TextVariant;
  color?: TextStyle['color'];
  textAlign?: TextStyle['textAlign'];
};

export function Text({
  type = 'P1',
  color = Colors.textColor1,
  textAlign = 'auto',
  style,
  ...rest
}: TextProps) {
  // The scaling limit stands before rest, so a caller can replace it. In the style array later
  // entries win: base, colour and alignment, variant, then the caller's style.
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALING}
      {...rest}
      style={[textStyles.base, { color, textAlign }, textStyles[type], style]}
    />
  );
}
