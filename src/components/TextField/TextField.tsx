import type { ComponentPropsWithRef } from 'react';
import type { TextStyle } from 'react-native';
import { StyleSheet, TextInput } from 'react-native';

import { Colors, MAX_FONT_SCALING } from '@/components/tokens';

export type TextFieldProps = ComponentPropsWithRef<typeof TextInput>;

/** The platform's text field, bare. The controls around it draw the box that shows the focus. */
export const TextField = ({ style, ...rest }: TextFieldProps) => (
  <TextInput
    maxFontSizeMultiplier={MAX_FONT_SCALING}
    placeholderTextColor={Colors.uiColor6}
    {...rest}
    style={[styles.field, style]}
  />
);

const styles = StyleSheet.create({
  field: {
    color: Colors.textColor1,
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Only browsers know it; phones cut long texts this way by themselves.
    ...({ textOverflow: 'ellipsis' } as TextStyle),
  },
});
