/*
 * Checks form values by field name and returns one message, wrapped in an array, for each field
 * that breaks its rule. Fields without a rule pass, and a null or undefined value is checked as
 * empty text.
 */
import { strings } from '@/text/strings';
import type { FieldErrors } from '@/text/validation';
import { InputValidator } from '@/text/validation';

const texts = strings.FORM_VALIDATION;

/** What is wrong with a field of that name, if anything. */
const RULES: Record<string, (text: string) => string | false> = {
  email: (text) => (text ? !/^\S+@\S+$/.test(text) && texts.email : texts.required),
  password: (text) => (text ? !InputValidator.password(text) && texts.password : texts.required),
  // An empty phone passes, while the two rules above demand a text.
  phone: (text) => text !== '' && !InputValidator.isPhone(text) && texts.phone,
};

export function checkFields<Values extends object>(values: Values): FieldErrors<Values> {
  const messages = Object.entries(values)
    .map(([name, value]) => [name, RULES[name]?.(value ?? '')] as const)
    .filter(([, message]) => message);
  return Object.fromEntries(messages.map(([name, message]) => [name, [message]])) as FieldErrors<Values>;
}
