/*
 * Drives the toast hook with fake timers and a real store filled with appointments, and looks for
 * the toast's text on the screen. The cases cover the half hour after a start, closing, and giving
 * way to another toast.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { useShowToast } from '@/components/Toast';
import { getTressaryInitialData } from '@/data/requests/salon';
import { configureStore } from '@/data/store/configureStore';

import { renderScreenHook } from '../../../tests/renderScreen';

import { useUpcomingToast } from './useUpcomingToast';

// Holds the app on one page where the toast has its place; the listener never fires and its
// unsubscribe does nothing.
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: {
    isReady: () => true,
    getCurrentRoute: () => ({ name: 'ShopScreen' }),
    addListener: () => () => {},
  },
}));

const MINUTE = 60_000;
const isShown = () => screen.queryByText('Your Tressary appointment is happening now') !== null;
const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * MINUTE));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Takes starts in minutes from now, negative for the past. Ids count from 1, since the hook takes
 * 0 for no appointment.
 */
function visitsIn(...minutes: number[]) {
  const { store } = configureStore();
  const appointments = minutes.map((wait, index) => ({
    _id: index + 1,
    startAt: new Date(Date.now() + wait * MINUTE).toISOString(),
  }));
  store.dispatch(getTressaryInitialData.success({ appointments } as never));
  // Both hooks run in one component, so a test can show a toast of its own through the result.
  return renderScreenHook(() => (useUpcomingToast(), useShowToast()), { store }).result;
}

// The second wait is 40 days, longer than a single timer may run, so it passes only if the hook
// sets another. The visit of 31 minutes ago is already over and must not show.
it.each([5, 40 * 24 * 60])('stands for half an hour from a start in %i minutes', (wait) => {
  visitsIn(-31, wait);
  pass(wait - 1);
  expect(isShown()).toBe(false);
  pass(1);
  expect(isShown()).toBe(true);
  pass(29);
  expect(isShown()).toBe(true);
  pass(1);
  expect(isShown()).toBe(false);
});

// After five minutes the closed visit is 15 minutes old, still within its half hour, so the toast
// seen then belongs to the second one.
it('stays away once closed, but not for the next appointment', () => {
  visitsIn(-10, 5);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(isShown()).toBe(false);
  pass(5);
  expect(isShown()).toBe(true);
});

// The visit starts at minute 1, while the other toast stands until minute 2: at 1.5 only that one
// shows, at 2.5 the appointment's is back.
it('steps back for another toast, and returns', () => {
  const toasts = visitsIn(1);
  act(() => toasts.current.showToast({ message: 'Saved', delay: 2 * MINUTE }));
  pass(1.5);
  expect(screen.getByText('Saved')).toBeTruthy();
  expect(isShown()).toBe(false);
  pass(1);
  expect(isShown()).toBe(true);
});
