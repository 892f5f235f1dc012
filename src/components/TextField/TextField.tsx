import type { ComponentProps } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { MAX_FONT_SCALING } from '@/components/tokens';

export type TextFieldProps = ComponentProps<typeof TextInput>;

/** The platform's text field, bare. The controls around it draw the box that shows the focus. */
export const TextField = ({ style, ...rest }: TextFieldProps) => (
  <TextInput maxFontSizeMultiplier={MAX_FONT_SCALING} {...rest} style={[styles.field, style]} />
);

const styles = StyleSheet.create({ field: { outlineWidth: 0 } });
