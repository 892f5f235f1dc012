/*
 * Combines useForm and useInputProps into the few things a screen needs to draw and submit a form.
 * The flag set by the first submit becomes validateOnChange, so the validator runs on changes only
 * from then on.
 */
import { useState } from 'react';

import type { FieldErrors } from '@/text/validation';

import { checkFields } from './checkFields';
import { useForm } from './useForm';
import { useInputProps } from './useInputProps';

/** Says nothing of mistakes before the customer submits, and from then on follows each change. */
export function useCheckedForm<Values extends object>(
  initialValues: Values,
  onSubmit: (values: Values) => void,
  validator: (values: Values) => FieldErrors<Values> | undefined = checkFields,
) {
  const [wasSubmitted, setSubmitted] = useState(false);
  const form = useForm({
    initialValues,
    onSubmit,
    validator,
    validateOnChange: wasSubmitted,
  });
  const inputProps = useInputProps(form);
  const submit = () => {
    // Counts from the next render; handleSubmit validates the present values itself, whatever the
    // flag says.
    setSubmitted(true);
    form.handleSubmit();
  };
  return {
    values: form.values,
    change: form.handleValueChange,
    inputProps,
    submit,
    hasErrors: form.formHasErrors,
  };
}
