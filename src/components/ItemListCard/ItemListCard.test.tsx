/*
 * Renders items with a code, with an empty code and with none, then checks a negative price and
 * the removal.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ItemListCard } from './ItemListCard';

it('shows prices and removes only items that have a code', () => {
  const onRemoveItem = jest.fn();
  const items = [
    { name: 'Welcome offer', price: -5, code: 'WELCOME' },
    { name: 'Plus perk', price: -12.5, code: '' },
    { name: 'Surprise' },
  ];
  render(<ItemListCard title="Promos" items={items} onRemoveItem={onRemoveItem} />);
  expect(screen.getByText('-$12.50')).toBeTruthy();
  // getByRole throws on several matches, so this also proves that one item alone has a button.
  fireEvent.press(screen.getByRole('button'));
  expect(onRemoveItem.mock.calls).toEqual([['WELCOME']]);
});
