import type { Kind } from '../records.fixture';
import { held } from '../records.fixture';

import { cancelPageOf, cancelTitleOf } from './cancellation';

const canceled = { status: 'canceled' };
const switching = { ...canceled, isPendingDowngrade: true };

it.each<[Kind, object, button: string | undefined, page: string, event: string | undefined]>([
  ['kit', {}, 'CANCEL SUBSCRIPTION', 'Product', undefined],
  ['kit', canceled, undefined, 'Product', undefined],
  ['glintly', {}, 'CANCEL SUBSCRIPTION', 'Product', 'GLINTLY_CANCEL_MEMBERSHIP_TAP'],
  ['plus', {}, 'CANCEL MEMBERSHIP', 'PVM', 'PVM_CANCEL_CLICKED'],
  ['colorPlus', {}, undefined, 'ColorPlus', 'COLOR_PLUS_CANCEL_CLICKED'],
  ['colorPlus', switching, 'CANCEL SUBSCRIPTION', 'ColorPlus', 'COLOR_PLUS_CANCEL_CLICKED'],
  ['pro', {}, 'CANCEL MEMBERSHIP', 'Tressary', 'PVPRO_CANCEL_MEMBERSHIP_CLICKED'],
  ['pro', { pending_cancelation: true }, undefined, 'Tressary', 'PVPRO_CANCEL_MEMBERSHIP_CLICKED'],
  ['proPlus', {}, undefined, 'PlenivoProPlus', 'CANCEL_MEMBERSHIP_CTA'],
  ['proPlus', switching, 'CANCEL MEMBERSHIP', 'Tressary', 'PVPRO_CANCEL_MEMBERSHIP_CLICKED'],
])('%s %j has the button %s and the page of %s', (kind, state, button, page, event) => {
  const subscription = held(kind, state);
  expect(cancelTitleOf(subscription)).toBe(button);
  expect(cancelPageOf(subscription)).toEqual({ route: `Cancel${page}SubscriptionScreen`, event });
});
