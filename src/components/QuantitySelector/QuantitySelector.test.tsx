/*
 * Drives the selector through the props of its `OptionPicker`, once for each value of `IS_IOS`.
 * Without iOS a pick is reported at once; with it, picks stay inside until Done is pressed. `show`
 * renders the selector and returns helpers to pick a quantity and to change props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { OptionPicker } from '@/platform/OptionPicker';
import * as constants from '@/text/constants';

import type { QuantitySelectorProps } from '.';
import { QuantitySelector } from '.';

/**
 * Returns a hook for `beforeEach`. The component reads `IS_IOS` while it renders, so replacing the
 * constant before the render is enough.
 */
const actAsIphone = (isIphone: boolean) => () => void jest.replaceProperty(constants, 'IS_IOS', isIphone);

function show(props: Partial<QuantitySelectorProps>) {
  const onChange = jest.fn();
  // Each change is laid over the first props, not over the previous change, so a prop left out of
  // a later `change` falls back to what `show` was given.
  const selector = (changed?: Partial<QuantitySelectorProps>) => (
    <QuantitySelector onChange={onChange} {...props} {...changed} />
  );
  const { rerender } = render(selector());
  // Looked up anew on each call, because `onSelect` closes over the quantity of the render it came
  // from.
  const picker = () => screen.UNSAFE_getByType(OptionPicker).props;
  return {
    onChange,
    picker,
    pick: (quantity: number) => act(() => picker().onSelect(quantity - 1)),
    change: (changed: Partial<QuantitySelectorProps>) => rerender(selector(changed)),
  };
}
const isShown = (quantity: number) => expect(screen.getByLabelText(`Quantity: ${quantity}`)).toBeTruthy();

describe('where a list opens on a tap', () => {
  beforeEach(actAsIphone(false));

  it('reports another quantity at once, and nothing for the same one', () => {
    const { onChange, pick, picker } = show({ defaultValue: 2 });
    expect(picker().labels).toEqual(['1', '2', '3', '4']);
    pick(2);
    pick(3);
    expect(onChange.mock.calls).toEqual([[3]]);
  });

  it('shows the chosen quantity until another is in force or the choice failed', () => {
    const { pick, change } = show({ defaultValue: 2 });
    pick(3);
    isShown(3);
    change({ resetToDefaultValue: true });
    isShown(2);
    // The flag is still true here: only its change to true drops a choice, so 4 stays, and stays
    // when the flag goes off.
    pick(4);
    change({ resetToDefaultValue: false });
    isShown(4);
    change({ defaultValue: 1 });
    isShown(1);
  });

  it('shows more than can be chosen, where there is more', () => {
    const { picker } = show({ defaultValue: 6 });
    expect(picker().labels[picker().selectedIndex]).toBe('6');
  });

  it('has nothing to open when disabled', () => {
    render(<QuantitySelector disabled onChange={jest.fn()} />);
    isShown(1);
    expect(screen.queryByRole('combobox')).toBeNull();
  });
});

describe('on an iPhone', () => {
  beforeEach(actAsIphone(true));

  // Only the last value turned to counts: 4 then 3 reports 3, while 3 then 2 ends on the default
  // and reports nothing.
  it.each([
    { turnedTo: [4, 3], reported: [[3]] },
    { turnedTo: [3, 2], reported: [] },
  ])('reports $reported once $turnedTo is confirmed', ({ turnedTo, reported }) => {
    const { onChange, pick } = show({ defaultValue: 2 });
    fireEvent.press(screen.getByRole('combobox'));
    turnedTo.forEach(pick);
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('Done'));
    expect(onChange.mock.calls).toEqual(reported);
  });
});
