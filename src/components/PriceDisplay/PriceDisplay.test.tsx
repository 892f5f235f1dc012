import { render } from '@testing-library/react-native';

import { PriceDisplay } from './PriceDisplay';

it.each([
  [{ price: 24 }, ['$24.00']],
  [{ price: 24, finalPrice: 0 }, ['$24.00', '$0.00']],
  [{ price: 0, finalPrice: 5 }, ['$5.00']],
  [{ price: 12, finalPrice: -5 }, ['$12.00', '-$5.00']],
  [{}, []],
  [{ price: 24, isFree: true }, ['FREE']],
  [{ isFree: true, showOutofStock: true }, ['FREE', ' OUT OF STOCK']],
])('%j reads %j', (properties, texts) => {
  const { queryAllByText } = render(<PriceDisplay {...properties} />);
  expect(queryAllByText(/./).map(({ props }) => [props.children].flat().join(''))).toEqual(texts);
});
