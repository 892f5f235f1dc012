import type { ComponentRef } from 'react';
import { useRef } from 'react';

import type { TextField } from '@/components/TextField';
import type { FormFieldProps } from '@/components/form';

import { EmailField } from './EmailField';
import { PasswordField } from './PasswordField';

type FieldProps = Omit<FormFieldProps, 'icon'>;

interface CredentialFieldsProps {
  email: FieldProps;
  password: FieldProps;
  /** The customer makes them up here. */
  areNew?: boolean;
  onSubmit: () => void;
}

/** The return key leads from the e-mail to a password that is still missing, and submits otherwise. */
export function CredentialFields({ email, password, areNew, onSubmit }: CredentialFieldsProps) {
  const passwordField = useRef<ComponentRef<typeof TextField>>(null);
  return (
    <>
      <EmailField
        {...email}
        autoComplete={areNew ? 'email' : 'username'}
        submitBehavior="submit"
        onSubmitEditing={() => (password.value ? onSubmit() : passwordField.current?.focus())}
      />
      <PasswordField {...password} ref={passwordField} isNew={areNew} onSubmitEditing={onSubmit} />
    </>
  );
}
