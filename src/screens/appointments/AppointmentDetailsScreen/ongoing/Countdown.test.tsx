/*
 * Checks the countdown through what it draws, with Jest's fake timers in place of the clock. The
 * last test takes one mounted component through several rerenders, so each step builds on the
 * count that the step before left.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Countdown } from './Countdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const digits = () =>
  screen
    .getAllByText(/^\d+$/)
    .map(({ props }) => props.children)
    .join(':');
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

it.each([
  { timeLeft: 62, secondsLeft: 3, shown: '01:02:03' },
  { secondsLeft: 59.999, shown: '00:00:59' },
  { timeLeft: 25 * 60, shown: '25:00:00' },
])('shows $shown', ({ shown, ...timer }) => {
  render(<Countdown timer={timer} />);
  expect(digits()).toBe(shown);
});

it('counts on through a refresh with the same time, holds while paused, and starts again from a new time', () => {
  // 65 seconds in all: 6 pass and leave 59, the 20 paused ones change nothing, and 59 more reach
  // zero.
  const timer = { timeLeft: 1, secondsLeft: 5 };
  render(<Countdown timer={timer} />);
  pass(6);
  screen.rerender(<Countdown timer={{ ...timer, isPaused: true }} />);
  pass(20);
  expect(digits()).toBe('00:00:59');

  screen.rerender(<Countdown timer={timer} />);
  pass(59);
  expect(screen.getByText('You are almost done')).toBeTruthy();

  screen.rerender(<Countdown timer={{ secondsLeft: 10 }} />);
  pass(1);
  expect(digits()).toBe('00:00:09');
});
