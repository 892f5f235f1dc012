/*
 * Exercises the input through its rendered field: when an error shows, what is reported to the
 * parent, and how the placeholder, return key and accessibility texts are derived. The tests mount
 * it through one helper that hands back the change spy and the field.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import type { InputProps } from '.';
import { Input } from '.';

/**
 * Props are spread last, so a case can replace the label set here.
 */
const show = (props: Partial<InputProps> = {}) => {
  const onChangeText = jest.fn();
  render(<Input label="City" onChangeText={onChangeText} {...props} />);
  return { onChangeText, field: screen.getByTestId(props.testID ?? 'input') };
};

// Each row is laid over a touched-dependent error; the last one swaps the error for an empty list,
// which must count as none.
it.each([
  [{ touched: false }, false],
  [{ touched: true }, true],
  [{ touched: true, active: true }, true],
  [{ touched: true, displayError: false }, false],
  [{ touched: true, error: [] }, false],
])('with an error and %j shows it: %s', (props, isShown) => {
  const { field } = show({ error: ['City is required', 'second'], ...props });
  expect(screen.queryByText('City is required') !== null).toBe(isShown);
  expect(screen.queryByText('second')).toBeNull();
  // The border has to change together with the message.
  expect(StyleSheet.flatten(field.props.style).borderColor === '#d10022cc').toBe(isShown);
});

it('reports its value when it appears, then every shaped edit', () => {
  const { field, onChangeText } = show({ formatter: (text) => text.toUpperCase() });
  // Mounting reports the default value '' once, before any edit.
  expect(onChangeText.mock.calls).toEqual([['']]);
  fireEvent.changeText(field, 'tx');
  expect(onChangeText).toHaveBeenLastCalledWith('TX');
});

it('shows its placeholder only while it has the focus', () => {
  expect(show({ placeholder: 'Austin' }).field.props.placeholder).toBe('');
  screen.unmount();
  expect(show({ placeholder: 'Austin', active: true }).field.props.placeholder).toBe('Austin');
});

it.each([
  [{ returnKeyType: 'send', keyboardType: 'numeric' }, 'send'],
  [{ keyboardType: 'numeric' }, 'done'],
  [{}, undefined],
] as const)('with %j offers the return key %s', (props, key) => {
  expect(show(props).field.props.returnKeyType).toBe(key);
});

it('describes itself by its label', () => {
  // An empty label falls back to the description, while an empty hint is kept as a deliberate
  // choice.
  const { field } = show({ accessibilityLabel: '', accessibilityHint: '' });
  expect(field.props).toMatchObject({ accessibilityLabel: 'City Field', accessibilityHint: '' });
});
