/*
 * Turns a table of constraints into error messages by field. validate walks the constraints, not
 * the values, so a field without constraints goes unchecked. For each field messagesOf collects
 * the templates of the failed checks, calling itself for dependencies and conditional constraints,
 * and validate then fills in the readable field name.
 */
import { strings } from '@/text/strings';

import { InputValidator } from './inputValidator';

export interface FieldConstraints {
  /** Empty, blank and absent values fail. */
  presence?: true;
  /** The opposite of `presence`, for dependencies. */
  noPresence?: true;
  /** The pattern has to match the whole text. */
  format?: { pattern: RegExp | string };
  email?: true;
  /** Apply only when every other field that is named passes its own. */
  conditionalConstraints?: { dependencies: Dependency[]; constraints: FieldConstraints };
}

interface Dependency {
  /** The field's name, or a dotted path into records. */
  attribute: string;
  constraints: FieldConstraints;
}

export type Constraints<Values> = { [Field in keyof Values]?: FieldConstraints };
export type FieldErrors<Values> = { [Field in keyof Values]?: string[] };

const texts = strings.CONSTRAINT_MESSAGES;

/** The messages by field, or nothing when every field passes. */
export function validate<Values extends object>(
  values: Values,
  constraints: Constraints<Values>,
): FieldErrors<Values> | undefined {
  const failing = Object.entries<FieldConstraints | undefined>(constraints)
    .map(([field, checks = {}]) => {
      const messages = messagesOf(valueAt(values, field), checks, values);
      return [field, messages.map((text) => strings.formatString(text, readable(field)))] as const;
    })
    .filter(([, messages]) => messages.length > 0);
  // Success is undefined and not an empty record, so callers can test the result for truth.
  return failing.length ? (Object.fromEntries(failing) as FieldErrors<Values>) : undefined;
}

function messagesOf(value: unknown, constraints: FieldConstraints, values: object): string[] {
  const { presence, noPresence, format, email, conditionalConstraints: conditional } = constraints;
  // An empty string counts as given, so format and email still test it; only null and undefined
  // skip them.
  const isGiven = value !== undefined && value !== null;
  // A dependency holds when its own check yields no messages. An empty list of dependencies holds
  // too.
  const applies = conditional?.dependencies.every(
    ({ attribute, constraints: needed }) => !messagesOf(valueAt(values, attribute), needed, values).length,
  );
  return [
    presence && isEmpty(value) && texts.presence,
    noPresence && !isEmpty(value) && 'ERRORS.noPresence',
    format && isGiven && !matches(value, format.pattern) && texts.format,
    email && isGiven && !(typeof value === 'string' && InputValidator.isEmail(value)) && texts.email,
    ...(conditional && applies ? messagesOf(value, conditional.constraints, values) : []),
  ].filter((message) => typeof message === 'string');
}

function isEmpty(value: unknown) {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return !value.trim();
  // Numbers and booleans are never empty, so 0 and false satisfy presence. A Date has no keys of
  // its own and would look empty without the exception.
  return typeof value === 'object' && !(value instanceof Date) && Object.keys(value).length === 0;
}

function matches(value: unknown, pattern: RegExp | string) {
  // The group keeps alternatives inside the anchors: "a|b" would otherwise become "^a|b$" and
  // accept "ax". A new RegExp for each call also keeps the lastIndex of a global pattern from
  // carrying over.
  const { source, flags } = new RegExp(pattern);
  return typeof value === 'string' && new RegExp(`^(?:${source})$`, flags).test(value);
}

/**
 * A missing record on the way ends in undefined instead of throwing, so "day.anytime" counts as
 * empty when there is no day.
 */
const valueAt = (values: object, path: string) =>
  path
    .split('.')
    .reduce<unknown>((record, name) => (record as Record<string, unknown> | null)?.[name], values);

/** "zipCode" and "zip_code" both read "Zip code". */
function readable(field: string) {
  const words = field
    .replace(/[_.]/g, ' ')
    .replace(/[A-Z]|(?<=[a-z])\d/g, (letter) => ` ${letter.toLowerCase()}`);
  return words.charAt(0).toUpperCase() + words.slice(1);
}
