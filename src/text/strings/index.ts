import { Children, type ReactElement } from 'react';

import { account } from './account';
import { appointments } from './appointments';
import { bag } from './bag';
import { booking } from './booking';
import { checkout } from './checkout';
import { common } from './common';
import { home } from './home';
import { memberships } from './memberships';
import { navigation } from './navigation';
import { payment } from './payment';
import { product } from './product';
import { purchase } from './purchase';
import { quiz } from './quiz';
import { reviews } from './reviews';
import { salons } from './salons';
import { shop } from './shop';
import { signIn } from './signIn';
import { start } from './start';
import { subscriptions } from './subscriptions';
import { tryOn } from './tryOn';
import { visitUs } from './visitUs';
import { visits } from './visits';
import { wallet } from './wallet';

const enStrings = {
  ...common,
  ...navigation,
  ...memberships,
  ...home,
  ...visitUs,
  ...appointments,
  ...visits,
  ...bag,
  ...booking,
  ...checkout,
  ...payment,
  ...wallet,
  ...account,
  ...product,
  ...purchase,
  ...quiz,
  ...reviews,
  ...salons,
  ...shop,
  ...tryOn,
  ...start,
  ...signIn,
  ...subscriptions,
};

type PlainValue = string | number;

function formatString(template: string, ...values: PlainValue[]): string;
function formatString(
  template: string,
  ...values: (PlainValue | ReactElement)[]
): ReturnType<typeof Children.toArray>;
/**
 * Puts the values in place of "{0}", "{1}" and so on. With an element among them, a link for example, the pieces come
 * back one by one, as the children of one text.
 */
function formatString(template: string, ...values: (PlainValue | ReactElement)[]) {
  const pieces = template
    .split(/\{(\d+)\}/)
    .map((piece, index) => (index % 2 ? (values[Number(piece)] ?? '') : piece));
  return values.some((value) => typeof value === 'object') ? Children.toArray(pieces) : pieces.join('');
}

/** Every text of the app, by screen. */
export const strings = { ...enStrings, formatString };

interface PluralTexts {
  zero?: string;
  singular: string;
  plural: string;
}

/** The template for a count; the count itself still has to be put in. */
export function pluralize(count: number, { zero = '', singular, plural }: PluralTexts) {
  if (count <= 0) return zero;
  return count === 1 ? singular : plural;
}
