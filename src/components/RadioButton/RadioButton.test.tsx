/*
 * Checks that the button only reports a wish to change and that its spoken name does not depend on
 * what is drawn, then that a list marks one item and passes on a plain value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { RadioButton, RadioButtonList } from '.';

it('reports the opposite of its state, or nothing when disabled', () => {
  const onValueChange = jest.fn();
  const button = (disabled: boolean) => (
    <RadioButton active disabled={disabled} value={7} label="Gloss" onValueChange={onValueChange} />
  );
  render(button(true));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onValueChange).not.toHaveBeenCalled();
  screen.rerender(button(false));
  fireEvent.press(screen.getByRole('checkbox'));
  // The button is active, so a press asks for `false`. The single call also shows that the earlier
  // press on the disabled button left none.
  expect(onValueChange.mock.calls).toEqual([[7, false, 'Gloss']]);
});

it('shows children in place of its label but keeps its name', () => {
  render(
    <RadioButton circled active={false} label="Terms" onValueChange={jest.fn()}>
      <Text>I accept</Text>
    </RadioButton>,
  );
  expect(screen.getByRole('radio', { name: 'Terms Radio button', checked: false })).toBeTruthy();
  expect(screen.getByText('I accept')).toBeTruthy();
  // The label is drawn with `aria-hidden`, so without this option the query would find nothing
  // even if the label were still there.
  expect(screen.queryByText('Terms', { includeHiddenElements: true })).toBeNull();
});

it('marks and reports one of a list', () => {
  const onValueChange = jest.fn();
  const data = ['Ill', 'Other...'].map((text) => ({ value: text, label: text }));
  render(<RadioButtonList data={data} value="Ill" error={['Required']} onValueChange={onValueChange} />);
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  fireEvent.press(screen.getByRole('radio', { name: /Other/ }));
  // The list passes on the value alone, without the state and label that a single button reports.
  expect(onValueChange.mock.calls).toEqual([['Other...']]);
  expect(screen.getByText('Required')).toBeTruthy();
});
