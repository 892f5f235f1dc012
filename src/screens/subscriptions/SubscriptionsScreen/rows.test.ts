import { describeInTimeZones } from '../../../../tests/timeZone';
import type { Kind } from '../records.fixture';
import { held } from '../records.fixture';

import { datesOf, itemCountOf, nameOf, rowsOf } from './rows';

const march = (day: number) => `2027-03-0${day}T00:00:00Z`;
const canceled = { status: 'canceled' };
const stillUsable = { ...canceled, membershipDetails: { isActive: true } };

describeInTimeZones("a row's dates", () => {
  const days = { next: march(1), last_canceled_at: march(2), minimum_cancel_date: march(3) };
  it.each<[Kind, object, string[]]>([
    ['kit', {}, ['Next Ship Date: March 1, 2027']],
    ['kit', canceled, ['Canceled March 2, 2027']],
    [
      'plus',
      { perks: { directMembershipData: { end_date: march(4) } } },
      ['Next Billing Date: March 4, 2027'],
    ],
    ['plus', {}, []],
    ['colorPlus', {}, ['Next Billing Date: March 1, 2027']],
    ['pro', { pending_cancelation: true }, ['Pending Cancelation - last payment on March 3, 2027']],
    ['proPlus', {}, ['Next Billing Date: March 1, 2027']],
    ['proPlus', canceled, ['Canceled March 2, 2027']],
  ])('%s %j', (kind, state, lines) => expect(datesOf(held(kind, { ...days, ...state }))).toEqual(lines));
});

it('counts no leaflet as an item', () => {
  const items = ['gloss', 'instructions'].map((product_type) => ({ product: { product_type } }));
  expect(itemCountOf(held('kit', { items }))).toBe('1 ITEM');
});

it.each<[string, object, [name: string, offersReactivation: boolean][]]>([
  ['a Pro+ that has run out', { plenivoProPlusMembership: held('proPlus', canceled) }, []],
  [
    'a canceled Pro+ with perks left',
    { plenivoProPlusMembership: held('proPlus', stillUsable) },
    [['proPlus', true]],
  ],
  ['Perennis in place of Pro+', { perennisMembership: held('proPlus') }, [['proPlus', false]]],
  [
    'a Pro given up for Pro+',
    { plenivoProMembership: held('pro', canceled), plenivoProPlusMembership: held('proPlus') },
    [
      ['pro', false],
      ['proPlus', false],
    ],
  ],
])('lists %s', (_, records, rows) => {
  const { memberships, isEmpty } = rowsOf({ active: [], canceled: [], ...records });
  expect(memberships.map((row) => [nameOf(row.subscription), row.showSubscriptionReactivation])).toEqual(
    rows,
  );
  expect(isEmpty).toBe(false);
});
