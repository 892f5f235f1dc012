/*
 * Presets a form field for e-mail addresses; props are spread last, so a caller can replace the
 * autofill hints.
 */
import { svgIcons } from '@/assets/svgIcons';
import type { FormFieldProps } from '@/components/form';
import { FormField } from '@/components/form';

export const EmailField = (props: Omit<FormFieldProps, 'icon'>) => (
  <FormField
    icon={svgIcons.EMAIL}
    keyboardType="email-address"
    autoComplete="username"
    textContentType="username"
    {...props}
  />
);
