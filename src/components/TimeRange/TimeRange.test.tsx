/*
 * Checks TimeRange through the props it hands to its two dropdowns, without opening them: which
 * hours each side offers and when an error appears.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Dropdown } from '../Dropdown';

import type { TimeRangeProps } from '.';
import { TimeRange } from '.';

const items = [7, 8, 9, 10, 11].map((value) => ({ value, label: `${value} AM` }));
const ignore = () => undefined;
const timeRange = (props: Partial<TimeRangeProps>) => (
  <TimeRange label="MORNING" items={items} updateFromValue={ignore} updateToValue={ignore} {...props} />
);
/**
 * In drawing order, so index 0 is the start and index 1 the end.
 */
const sides = () => screen.UNSAFE_getAllByType(Dropdown).map((side) => side.props);
const hours = () => sides().map((side) => side.items.map(({ value }: { value: number }) => value));

// 11 is missing from the starts because no later hour could end the range. A start of 9 leaves 10
// and 11.
it('offers only ends after the start', () => {
  render(timeRange({}));
  expect(hours()).toEqual([
    [7, 8, 9, 10],
    [7, 8, 9, 10, 11],
  ]);
  screen.rerender(timeRange({ fromValue: 9 }));
  expect(hours()[1]).toEqual([10, 11]);
});

// The given error is there from the beginning, but only the pick reveals it.
it('shows an error once its side was picked', () => {
  const message = 'Please, select the hour limit for your desired time.';
  const updateToValue = jest.fn();
  render(timeRange({ errors: { from: '', to: ['Required'] }, updateToValue }));
  expect(screen.queryByText(message)).toBeNull();
  act(() => sides()[1]?.onChange(10));
  expect(updateToValue).toHaveBeenCalledWith(10);
  expect(screen.getByText(message)).toBeTruthy();
});
