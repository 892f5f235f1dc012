import type { Bag } from '@/data/records/shop';

import { fulfilmentOf } from './fulfilment';

const line = (code: string, price = 10) => ({ price, product: { code } });
const salon = (_id: number, more = {}) => ({ _id, enableBOPIS: true, inStock: true, ...more });

it.each([
  ['only PRO+', { items: [line('trs_memb-trs_memb')] }, { hasChoice: false }],
  [
    'Plus and a gift',
    { items: [line('plenivo_plus'), line('cape', 0)] },
    { hasChoice: false, hasPaidLine: false },
  ],
  ['nothing to ship', { requiresShipping: false }, { hasChoice: false }],
  [
    'a chosen salon',
    { requiresShipping: false, bopisLocations: [salon(1), salon(2, { selected: true })] },
    { hasChoice: true, isPickUp: true, salon: { _id: 2 } },
  ],
  [
    'the first salon that has it',
    { bopisLocations: [salon(1, { inStock: false }), salon(2, { enableBOPIS: false }), salon(3), salon(4)] },
    { hasChoice: true, isPickUp: false, salon: { _id: 3 } },
  ],
  [
    'a chosen salon that ran out',
    { bopisLocations: [salon(1, { inStock: false, selected: true })] },
    { isPickUp: true, salon: undefined },
  ],
])('%s', (_, bag, expected) => {
  expect(fulfilmentOf({ items: [line('mask')], requiresShipping: true, ...bag } as Bag)).toMatchObject(
    expected,
  );
});
