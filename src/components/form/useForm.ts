/*
 * Keeps the values of a form, their errors and the focus flags in React state, with a ref beside
 * it that holds the newest values. A change goes into the ref first and then into the state;
 * validation and submit read the ref, so they also see changes that are not drawn yet. Each
 * validation whose result is stored replaces all errors at once, not just those of one field.
 */
import { useCallback, useRef, useState } from 'react';

import type { FieldErrors } from '@/text/validation';

type Flags<Values> = { [Field in keyof Values]?: boolean };

interface FormOptions<Values> {
  onSubmit: (values: Values) => void;
  initialValues?: Values | null;
  validator?: (values: Values) => FieldErrors<Values> | undefined;
  validateOnChange?: boolean;
  validateOnBlur?: boolean;
  /** Submits whatever the validator says. */
  skipValidationOnSubmit?: boolean;
}

/**
 * One function for all renders, so that the callbacks that depend on the default validator stay
 * the same.
 */
const findsNothing = () => undefined;

const allSetTo = (value: false | null, fields: object) =>
  Object.fromEntries(Object.keys(fields).map((field) => [field, value]));

/** The values of a form, what is wrong with them, and which fields have or had the focus. */
export function useForm<Values extends object>({
  onSubmit,
  initialValues = {} as Values,
  validator = findsNothing,
  validateOnChange = false,
  validateOnBlur = false,
  skipValidationOnSubmit = false,
}: FormOptions<Values>) {
  // The default parameter covers only undefined, so a null from the caller is replaced here. Later
  // renders ignore this argument.
  const [values, setValues] = useState(initialValues ?? ({} as Values));
  const [errors, setErrors] = useState<FieldErrors<Values> | undefined>({});
  const [activeFields, setActiveFields] = useState<Flags<Values>>({});
  const [touched, setTouched] = useState<Flags<Values>>({});
  /** Several fields may change before the form draws again: all inputs report their value when they appear. */
  const newestValues = useRef(values);

  const replaceValues = useCallback((next: Values) => {
    // The ref changes at once, the state with the next render. That is why two changes in one
    // batch add up: city and then zip leaves both in the values.
    newestValues.current = next;
    setValues(next);
  }, []);

  const handleValueChange = useCallback(
    <Field extends keyof Values>(name: Field, value: Values[Field]) => {
      replaceValues({ ...newestValues.current, [name]: value });
      if (validateOnChange) setErrors(validator(newestValues.current));
    },
    [replaceValues, validateOnChange, validator],
  );

  const handleFocus = useCallback(
    (name: keyof Values) => setActiveFields((fields) => ({ ...fields, [name]: true })),
    [],
  );

  const handleBlur = useCallback(
    (name: keyof Values) => {
      setActiveFields((fields) => ({ ...fields, [name]: false }));
      // Reads the ref, so a change made in the same moment as the blur is validated too.
      if (validateOnBlur) setErrors(validator(newestValues.current));
      setTouched((fields) => ({ ...fields, [name]: true }));
    },
    [validateOnBlur, validator],
  );

  const handleSubmit = () => {
    // Runs even when validation is skipped; the findings are then ignored.
    const found = validator(newestValues.current);
    if (skipValidationOnSubmit || !hasMessages(found)) onSubmit(newestValues.current);
    else setErrors(found);
  };

  const reinitialize = () => {
    // Only a null for initialValues leads to the right-hand side, as undefined has become {} by
    // default. Then { city: 'Austin' } turns into { city: null }, and the keys remain.
    replaceValues(initialValues ?? (allSetTo(null, newestValues.current) as Values));
    setActiveFields((fields) => allSetTo(false, fields) as Flags<Values>);
    setTouched((fields) => allSetTo(false, fields) as Flags<Values>);
  };

  return {
    values,
    errors,
    setErrors,
    activeFields,
    touched,
    formHasErrors: Object.values(errors ?? {}).some(Boolean),
    handleValueChange,
    handleFocus,
    handleBlur,
    handleSubmit,
    reinitialize,
  };
}

/**
 * A field with an empty list of messages doesn't stop a submit: { city: [] } passes, { city:
 * ['City is required'] } doesn't.
 */
const hasMessages = (errors: object | undefined) =>
  Object.values(errors ?? {}).some((messages?: string[]) => messages?.length);

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
