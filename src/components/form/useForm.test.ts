/*
 * Runs useForm, useValidator and useInputProps together in one rendered hook, then checks values,
 * errors, flags and calls of onSubmit. The helpers form() and props() read the latest render, so
 * they have to be called again after an act; a result kept from before it shows the old state.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useForm, useInputProps, useValidator } from '.';

/**
 * Declared outside the hook, so that the validator stays the same function from render to render.
 */
const constraints = { city: { presence: true } } as const;
const missing = { city: ['City is required'] };

/**
 * The given options are spread last, so a test can replace the initial values as well as switch
 * validation on.
 */
function renderForm(options: Partial<Parameters<typeof useForm<{ city: string; zip?: string }>>[0]> = {}) {
  const onSubmit = jest.fn();
  const { result } = renderHook(() => {
    const validator = useValidator<{ city: string; zip?: string }>(constraints);
    const form = useForm({ onSubmit, initialValues: { city: '' }, validator, ...options });
    return { form, props: useInputProps(form) };
  });
  return { onSubmit, form: () => result.current.form, props: () => result.current.props };
}

it('keeps every change of one moment', () => {
  const { form } = renderForm();
  // Taken once, so both calls below use the handler of the same render. The second one keeps the
  // city only because the form reads its newest values from a ref.
  const { handleValueChange } = form();
  act(() => {
    handleValueChange('city', 'Austin');
    handleValueChange('zip', '78701');
  });
  expect(form().values).toEqual({ city: 'Austin', zip: '78701' });
});

it('validates when it is told to', () => {
  const onBlur = renderForm({ validateOnBlur: true });
  // A blank text counts as missing too, but the change alone reports nothing while
  // validateOnChange is off.
  act(() => onBlur.form().handleValueChange('city', ' '));
  expect(onBlur.form().formHasErrors).toBe(false);
  act(() => onBlur.form().handleBlur('city'));
  expect(onBlur.form().errors).toEqual(missing);

  const onChange = renderForm({ validateOnChange: true });
  act(() => onChange.form().handleValueChange('city', ''));
  expect(onChange.form().errors).toEqual(missing);
  act(() => onChange.form().handleValueChange('city', 'Austin'));
  expect(onChange.form().formHasErrors).toBe(false);
});

it('submits only what passes', () => {
  const { form, onSubmit } = renderForm();
  act(() => form().handleSubmit());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(form().errors).toEqual(missing);
  // A failed submit marks no field as touched; that takes a blur.
  expect(form().touched).toEqual({});

  act(() => form().handleValueChange('city', 'Austin'));
  act(() => form().handleSubmit());
  expect(onSubmit).toHaveBeenCalledWith({ city: 'Austin' });
});

it('submits anything when validation is skipped', () => {
  const { form, onSubmit } = renderForm({ skipValidationOnSubmit: true });
  act(() => form().handleSubmit());
  expect(onSubmit).toHaveBeenCalledWith({ city: '' });
  // The empty city would fail the constraints, yet the findings are not stored.
  expect(form().errors).toEqual({});
});

it('starts again with the first values', () => {
  const { form } = renderForm({ initialValues: { city: 'Austin' } });
  act(() => form().handleFocus('city'));
  act(() => form().handleValueChange('city', 'Boston'));
  act(() => form().handleBlur('city'));
  act(() => form().reinitialize());
  // Flags of fields that were used go back to false and keep their keys.
  expect(form()).toMatchObject({
    values: { city: 'Austin' },
    activeFields: { city: false },
    touched: { city: false },
  });
});

it('binds inputs by the name of their field', () => {
  const { form, props } = renderForm({ validateOnBlur: true });
  act(() => props()('city').onFocus());
  expect(props()('city')).toMatchObject({ value: '', active: true, touched: false, error: undefined });
  act(() => props()('city').onBlur());
  expect(props()('city')).toMatchObject({ active: false, touched: true, error: missing.city });
  act(() => props()('zip').onChangeText('78701'));
  expect(form().values.zip).toBe('78701');
  // Without an errors object the prop is an empty text; with one that lacks the field it is
  // undefined, as above.
  act(() => form().setErrors(undefined));
  expect(props()('city').error).toBe('');
});
