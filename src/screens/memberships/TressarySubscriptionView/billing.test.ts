import { billingOf } from './billing';
import type { Membership } from './tiers';

const of = (product: object) => ({
  id: 1,
  status: 'active',
  next: '2031-03-23T00:00:00Z',
  items: [{ product }],
});
const pro = of({ code: 'plenivo_pro_memb' });
const plus = {
  ...of({ product_type: 'omni_memb' }),
  perks: { directMembershipData: { end_date: '2031-08-19' } },
};
const canceled = { status: 'canceled', last_canceled_at: '2031-02-23T12:00:00Z' };
const NEXT = 'Next Billing Date: Mar 23, 2031';
const CANCELED = 'Canceled February 23, 2031';
const until = (day: string) => `Perks + credits active until: ${day}`;

it.each<[name: string, membership: object, lines: string[], button?: string]>([
  ['an active one', pro, [NEXT], 'changeCard'],
  ['one without a date', { ...pro, next: undefined }, [], 'changeCard'],
  ['one that is being switched', { ...pro, isPendingDowngrade: true }, [NEXT], undefined],
  ['Plus, by its own date', plus, ['Next Billing Date: Aug 19, 2031'], 'changeCard'],
  ['a cancelled Plus', { ...plus, ...canceled }, [CANCELED, until('Aug 19, 2031')], undefined],
  [
    'a Pro that ends',
    { ...pro, pending_cancelation: true },
    ['Pending Cancelation', until('Mar 23, 2031')],
    'reactivate',
  ],
  [
    'a dormant Pro',
    { ...pro, ...canceled, membershipDetails: { dormant: true, endDate: '2031-05-01' } },
    [CANCELED, until('May 1, 2031')],
    'reactivate',
  ],
  [
    'a cancelled one without dates',
    { ...pro, status: 'canceled', next: undefined },
    ['Canceled'],
    'reactivate',
  ],
])('describes %s', (_, record, lines, button) => {
  const membership = record as Membership;
  const billing = billingOf(
    membership,
    { paymentGateway: 'braintree' },
    { plenivoProMembership: membership },
  );
  expect(billing).toMatchObject({ lines, button });
});

it('offers no other card for what is paid later', () => {
  expect(billingOf(pro as Membership, { paymentGateway: 'afterpay' }, {}).button).toBeUndefined();
});
