import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { useForm, useInputProps, useValidator } from '@/components/form';
import { testIds } from '@/components/testIds';
import { Form } from '@/platform/Form';
import { strings } from '@/text/strings';
import type { Constraints } from '@/text/validation';

const texts = strings.FORGOT_PASSWORD;
const ids = testIds.FORGOT_PASSWORD_SCREEN;

interface Values {
  email: string;
}
const CONSTRAINTS: Constraints<Values> = { email: { presence: true, email: true } };

interface ForgotPasswordFormProps {
  isSending: boolean;
  onSubmit: (values: Values) => void;
}

/** Its button is all that tells a good address from a bad one. */
export function ForgotPasswordForm({ isSending, onSubmit }: ForgotPasswordFormProps) {
  const form = useForm<Values>({
    onSubmit,
    initialValues: { email: '' },
    validator: useValidator(CONSTRAINTS),
    validateOnChange: true,
    validateOnBlur: true,
  });
  const inputProps = useInputProps(form);

  return (
    <Form>
      <Input
        {...inputProps('email')}
        label={texts.email}
        displayError={false}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="username"
        testID={ids.emailInput}
        onSubmitEditing={() => !isSending && form.handleSubmit()}
      />
      <Button
        large
        title={isSending ? strings.COMMON.loading : texts.button}
        disabled={isSending || form.formHasErrors}
        testID={ids.submitButton}
        onPress={form.handleSubmit}
      />
    </Form>
  );
}
