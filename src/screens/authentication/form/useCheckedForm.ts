import { useState } from 'react';

import { useForm, useInputProps } from '@/components/form';

import { checkFields } from './checkFields';

/** Says nothing of mistakes before the customer submits, and from then on follows each change. */
export function useCheckedForm<Values extends object>(
  initialValues: Values,
  onSubmit: (values: Values) => void,
) {
  const [wasSubmitted, setSubmitted] = useState(false);
  const form = useForm({
    initialValues,
    onSubmit,
    validator: checkFields<Values>,
    validateOnChange: wasSubmitted,
  });
  const inputProps = useInputProps(form);
  const submit = () => {
    setSubmitted(true);
    form.handleSubmit();
  };
  return { values: form.values, change: form.handleValueChange, inputProps, submit };
}
