import { svgIcons } from '@/assets/svgIcons';

import type { FormFieldProps } from './FormField';
import { FormField } from './FormField';

export const EmailField = (props: Omit<FormFieldProps, 'icon'>) => (
  <FormField
    icon={svgIcons.EMAIL}
    keyboardType="email-address"
    autoComplete="username"
    textContentType="username"
    {...props}
  />
);
