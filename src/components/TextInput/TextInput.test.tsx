/*
 * Drives the input as a user would, by typing and by pressing the show and hide labels, and checks
 * what it reports and whether the field is masked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TextInput } from '.';

// Brackets, space and hyphen are dropped before the report: "(555) 12-34" gives "5551234".
it('reports only the digits of a number', () => {
  const onTextChange = jest.fn();
  render(<TextInput inputType="number" text="" errorMessage="" onTextChange={onTextChange} />);
  fireEvent.changeText(screen.getByTestId('text-input'), '(555) 12-34');
  expect(onTextChange).toHaveBeenCalledWith('5551234');
});

it('reveals a password and hides it again', () => {
  render(<TextInput inputType="password" text="secret" errorMessage="" onTextChange={jest.fn()} />);
  const isHidden = () => screen.getByTestId('text-input').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByText('show'));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByText('hide'));
  expect(isHidden()).toBe(true);
});
