import { destinationOf } from './destinationOf';

const locationData = {
  name: 'Union Square',
  address1: '28 E 17th St',
  city: 'New York',
  state: 'NY',
  zip: '10003',
};
const home = {
  first_name: 'Paula',
  last_name: 'Lane',
  street_1: '48 Grove St',
  street_2: 'Apt 3',
  city: 'New York',
  region: 'NY',
  post_code: '10014',
};
const atHome = '48 Grove St Apt 3\nNew York NY, 10014';

it.each([
  ['is shipped', { isBopis: false, shippingAddress: home }, { name: 'Paula Lane', address: atHome }],
  [
    'is picked up',
    { isBopis: true, shippingAddress: home, invoice: { locationData } },
    { name: 'Union Square', address: '28 E 17th St\nNew York NY, 10003' },
  ],
  [
    'is shipped to a salon',
    { isBopis: false, shippingAddress: { ...home, first_name: '' }, invoice: { locationData } },
    { name: 'Union Square', address: atHome },
  ],
  ['goes nowhere', { isBopis: false, shippingAddress: null, invoice: {} }, undefined],
])('tells where an order goes that %s', (_, order, destination) =>
  expect(destinationOf(order)).toEqual(destination),
);
