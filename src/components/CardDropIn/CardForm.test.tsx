import { fireEvent, render, screen } from '@testing-library/react-native';

import { CardForm } from './CardForm';

const fill = (values: Record<string, string>) => {
  for (const [field, text] of Object.entries(values)) fireEvent.changeText(screen.getByTestId(field), text);
  fireEvent.press(screen.getByTestId('add-card'));
};

it('lets brand, last digits and date out, and nothing else of a card', () => {
  const onFinish = jest.fn();
  render(<CardForm takesPayPal={false} onFinish={onFinish} />);

  fill({ 'card-number': '4242424242424241', 'card-expiration': '0999' });
  expect(onFinish).not.toHaveBeenCalled();
  expect(screen.getByText('Please check the card number.')).toBeTruthy();
  expect(screen.getByText('Please check the code.')).toBeTruthy();

  fill({ 'card-number': '4242424242424242', 'card-security-code': '123' });
  expect(onFinish).toHaveBeenCalledWith({ nonce: 'card_Visa_4242_0999', type: 'Visa' });
  expect(screen.queryByTestId('use-paypal')).toBeNull();
});
