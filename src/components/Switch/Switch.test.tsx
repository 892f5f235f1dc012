/*
 * Presses a switch that is off: the caller hears `true` once, and the switch stays unchecked
 * because its prop hasn't changed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Switch } from '.';

it('asks to be turned and waits for its caller', () => {
  const onChange = jest.fn();
  render(<Switch isOn={false} onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(onChange.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('switch', { checked: false })).toBeTruthy();
});
