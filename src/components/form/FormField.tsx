/*
 * Frames a text field in a bordered row, with an optional icon before it, the caller's children
 * after it and the error below. It keeps no state: the parent says when the field is active or
 * wrong.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import type { TextFieldProps } from '@/components/TextField';
import { TextField } from '@/components/TextField';
import { borderRadius, Colors, spacing, textStyles } from '@/components/tokens';

export interface FormFieldProps extends Omit<TextFieldProps, 'style'> {
  /** Markup of the icon that leads the field. */
  icon?: string;
  /**
   * Doubles as the accessible name, unless the caller passes an `accessibilityLabel`.
   */
  placeholder: string;
  active?: boolean;
  /**
   * An empty string and an empty array both mean no error, since the length decides.
   */
  error?: string | string[];
  /** At the field's right end. */
  children?: ReactNode;
}

/**
 * `rest` follows the defaults, so a caller can, for instance, turn correction back on. `wrong`
 * follows `active`, so a field that is both shows the error's border.
 */
export const FormField = ({ icon, placeholder, active, error, children, ...rest }: FormFieldProps) => (
  <View>
    <View style={[styles.box, active && styles.active, Boolean(error?.length) && styles.wrong]}>
      {icon && <Image isLocalSvg source={icon} style={styles.icon} />}
      <TextField
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={Colors.textColor4}
        style={[styles.field, !icon && styles.withoutIcon]}
        {...rest}
      />
      {children}
    </View>
    {Boolean(error?.length) && (
      <Text type="P2" role="alert" style={styles.message}>
        {error}
      </Text>
    )}
  </View>
);

/**
 * `field` copies the P1 text style as a plain object and then clears its line height.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderWidth: 1,
    borderColor: Colors.uiColor8,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor1,
  },
  active: { borderColor: Colors.brandColor1 },
  wrong: { borderColor: Colors.feedbackColor1 },
  icon: { width: 20, height: 20, marginHorizontal: spacing.sm, tintColor: Colors.brandColor2 },
  field: { ...StyleSheet.flatten(textStyles.P1), lineHeight: undefined, flex: 1, height: '100%' },
  withoutIcon: { paddingHorizontal: spacing.sm },
  message: { color: Colors.feedbackColor1, marginTop: spacing['4xs'], marginLeft: spacing['4xs'] },
});
