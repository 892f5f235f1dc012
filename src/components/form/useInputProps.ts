/*
 * Turns a form into a function that gives the props of an input by field name. Values are shown as
 * text, and the handlers pass the name on, so the input needn't know its field.
 */
import type { Form } from './useForm';

type BoundForm<Values extends object> = Pick<
  Form<Values>,
  'handleValueChange' | 'handleFocus' | 'handleBlur' | 'values' | 'errors' | 'activeFields' | 'touched'
>;

/** Binds inputs to a form: `<Input label="City" {...inputProps('city')} />`. */
export function useInputProps<Values extends object>(form: BoundForm<Values>, autoFocus = false) {
  return (name: keyof Values) => ({
    value: form.values[name] ? String(form.values[name]) : '',
    error: form.errors ? form.errors[name] : '',
    active: form.activeFields[name] ?? false,
    touched: form.touched[name] ?? false,
    // The cast converts nothing: the form stores the text itself.
    onChangeText: (text: string) => form.handleValueChange(name, text as Values[typeof name]),
    onFocus: () => form.handleFocus(name),
    onBlur: () => form.handleBlur(name),
    autoFocus,
  });
}
