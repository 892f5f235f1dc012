import { fireEvent, screen } from '@testing-library/react-native';

import { go } from '@/navigation/go';

import { renderScreen } from '../../../tests/renderScreen';

import { NextShipmentProductItem } from './NextShipmentProductItem';

jest.mock('@/navigation/go');

const show = (line: object, product: object = {}) =>
  renderScreen(
    <NextShipmentProductItem
      subscriptionId={7}
      product={{
        qty: 1,
        price: 15,
        ...line,
        product: { product_id: 1, code: 'mask', name: 'Mask', ...product },
      }}
    />,
  );
const PLUS = { code: 'plenivo_plus' };

it.each([
  [{ qty: 2, unit_price: 12 }, {}, '24.00'],
  [{ unit_price: null }, {}, '15.00'],
  [{ unit_price: 0 }, {}, 'FREE'],
  [{ frequency: 6 }, {}, '15.00'],
  [{ frequency: 3 }, PLUS, '15.00'],
  [{ frequency: '4' }, PLUS, '15.00/mo'],
  [{ frequency: 47 }, PLUS, '15.00/mo'],
  [{ frequency: 48 }, PLUS, '15.00/year'],
])('prices %j of %j as %s', (line, product, price) => {
  show(line, product);
  expect(screen.getByText(price)).toBeTruthy();
});

it.each([
  PLUS,
  { code: 'heat-cap' },
  { code: 'ts_cancel_fee' },
  { product_type: 'haircare' },
  { inventory_status: 'discontinued' },
])('has no page for %j', (product) => {
  show({}, product);
  expect(screen.getByLabelText('Mask product image')).toBeDisabled();
});

it.each([
  ['color_kit', 'TryHairColorScreen', { originalProductCode: 'mask' }],
  ['gloss', 'AllProductsTypeScreen', { productType: 'gloss', subscriptionId: 7, currentProductId: 1 }],
])('changes the colour of a %s in %s', (product_type, route, parameters) => {
  show({ colorEditable: true }, { product_type });
  fireEvent.press(screen.getByText('CHANGE COLOR'));
  expect(go).toHaveBeenLastCalledWith(route, expect.objectContaining(parameters));
});
