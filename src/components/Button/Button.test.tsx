/*
 * Pins down what callers of Button rely on: when a press arrives, what stays readable while
 * loading, and which style wins. Each test renders the button once; the first two then rerender
 * the same one with other props, so that they also cover the change between states.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Button } from './Button';

/**
 * Exactly one: two spinners at once would fail as well.
 */
const isSpinning = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length === 1;

it('delivers presses, except while loading or disabled', () => {
  const onPress = jest.fn();
  render(<Button title="Save" onPress={onPress} />);
  // Looks the button up anew at each press, so it still finds the right one after a rerender.
  const press = () => fireEvent.press(screen.getByRole('button'));
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.rerender(<Button title="Save" onPress={onPress} loading />);
  press();
  screen.rerender(<Button title="Save" onPress={onPress} disabled />);
  press();
  // Still 1: neither the loading nor the disabled press came through.
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.rerender(<Button title="Save" onPress={onPress} />);
  press();
  // Back to plain props, the button delivers again.
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('shows the spinner alone on a loading primary button and beside the title on a secondary one', () => {
  render(<Button title="Save" subTitle="all" onPress={jest.fn()} loading />);
  expect(isSpinning()).toBe(true);
  expect(screen.queryByText('Save')).toBeNull();
  screen.rerender(<Button title="Save" onPress={jest.fn()} loading secondary />);
  expect(isSpinning()).toBe(true);
  expect(screen.getByText('Save')).toBeTruthy();
});

it("lets the caller's disabled style win over its style, and that over the look", () => {
  const style = { backgroundColor: 'red', minHeight: 10 };
  render(
    <Button
      title="Save"
      onPress={jest.fn()}
      disabled
      style={style}
      disabledStyle={{ backgroundColor: 'blue' }}
    />,
  );
  // Flattening merges the list from left to right, as drawing does: blue comes from disabledStyle,
  // and 10 replaces the 44 of the common look.
  expect(StyleSheet.flatten(screen.getByTestId('button').props.style)).toMatchObject({
    backgroundColor: 'blue',
    minHeight: 10,
  });
});
