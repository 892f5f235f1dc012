/*
 * Wraps the shared form field for passwords, with an eye button as its child that switches between
 * hidden and readable text. The isNew flag picks the autofill hints: a new password where one is
 * being made up, the current one otherwise. The remaining props are spread after these settings,
 * so a value the caller passes for one of them wins.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import type { FormFieldProps } from '@/components/form';
import { FormField } from '@/components/form';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

/** Hides its characters until the customer wants to see them. */
export function PasswordField({
  isNew = false,
  ...rest
}: Omit<FormFieldProps, 'icon'> & { isNew?: boolean }) {
  // Starts hidden on each mount and is kept here, without being reported to the form around it.
  const [isShown, setShown] = useState(false);
  return (
    <FormField
      icon={svgIcons.PASSWORD}
      secureTextEntry={!isShown}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      textContentType={isNew ? 'newPassword' : 'password'}
      {...rest}
    >
      <TouchableOpacity
        role="button"
        aria-label={isShown ? strings.TEXT_INPUT.hide : strings.TEXT_INPUT.show}
        style={styles.eye}
        onPress={() => setShown(!isShown)}
      >
        <Image
          isLocalSvg
          source={isShown ? svgIcons.PASSWORD_SHOWN : svgIcons.PASSWORD_HIDDEN}
          style={styles.icon}
        />
      </TouchableOpacity>
    </FormField>
  );
}

const styles = StyleSheet.create({
  eye: { height: '100%', justifyContent: 'center', paddingHorizontal: spacing.sm },
  icon: { width: 20, height: 20, tintColor: Colors.brandColor2 },
});
