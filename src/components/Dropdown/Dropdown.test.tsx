import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { OptionPicker } from '@/platform/OptionPicker';
import * as constants from '@/text/constants';

import type { DropdownProps } from '.';
import { Dropdown } from '.';

const actAsIphone = (isIphone: boolean) => () => void jest.replaceProperty(constants, 'IS_IOS', isIphone);

const items = [
  { label: '4 weeks', value: 4 },
  { label: '6 weeks', value: 6 },
  { label: '8 weeks', value: 8 },
];

function show(props: Partial<DropdownProps<number>>) {
  const onChange = jest.fn();
  render(<Dropdown items={items} onChange={onChange} {...props} />);
  const picker = () => screen.UNSAFE_getByType(OptionPicker).props;
  return {
    onChange,
    picker,
    pick: (label: string) => act(() => picker().onSelect(picker().labels.indexOf(label))),
  };
}

describe('where a list opens on a tap', () => {
  beforeEach(actAsIphone(false));

  it.each([
    [{ value: 6 }, '6 weeks'],
    [{ value: 0, defaultValue: 8 }, '8 weeks'],
    [{ value: 0 }, ''],
    [{ placeholder: { label: 'Select' } }, 'Select'],
  ])('shows for %j "%s"', (props, shown) => {
    const { picker } = show(props);
    expect(screen.getByDisplayValue(shown, { includeHiddenElements: true })).toBeTruthy();
    expect(picker().labels[picker().selectedIndex]).toBe(shown);
  });

  it('reports another choice at once, and nothing for the same one', () => {
    const { onChange, pick } = show({ value: 4 });
    pick('4 weeks');
    expect(onChange).not.toHaveBeenCalled();
    pick('8 weeks');
    expect(onChange.mock.calls).toEqual([[8]]);
  });

  it('lets the first option be picked when nothing is chosen yet', () => {
    const { onChange, pick } = show({});
    pick('4 weeks');
    expect(onChange).toHaveBeenCalledWith(4);
  });

  it('gives null for the placeholder', () => {
    const { onChange, pick } = show({ value: 4, placeholder: { label: 'Select' } });
    pick('Select');
    expect(onChange).toHaveBeenCalledWith(null);
  });
});

describe('on an iPhone', () => {
  beforeEach(actAsIphone(true));

  const open = () => fireEvent.press(screen.getByRole('button'));

  it('reports the last choice once it is confirmed', () => {
    const { onChange, pick } = show({ defaultValue: 4 });
    open();
    pick('8 weeks');
    pick('6 weeks');
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('Done'));
    expect(onChange.mock.calls).toEqual([[6]]);
  });

  it('reports nothing when the wheel is back where it was', () => {
    const { onChange, pick } = show({ defaultValue: 4 });
    open();
    pick('8 weeks');
    pick('4 weeks');
    fireEvent.press(screen.getByText('Done'));
    expect(onChange).not.toHaveBeenCalled();
  });

  it('lets the customer return to the default', () => {
    const { onChange, pick } = show({ value: 8, defaultValue: 4 });
    open();
    pick('4 weeks');
    fireEvent.press(screen.getByText('Done'));
    expect(onChange).toHaveBeenCalledWith(4);
  });
});
