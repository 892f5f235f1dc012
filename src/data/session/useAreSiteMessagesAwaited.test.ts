/*
 * Checks that the hook starts out waiting while the first banners are being loaded, and stops for
 * good once they arrive or its time is up. Fake timers let the second case pass without real
 * delay.
 */
import { act } from '@testing-library/react-native';

import { getForegroundData } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';

import { renderScreenHook } from '../../../tests/renderScreen';

import { useAreSiteMessagesAwaited } from './useAreSiteMessagesAwaited';

/**
 * The request's start is dispatched by hand, so that loading lasts until the test ends it.
 */
const asked = { type: `${getForegroundData.requestName}_REQUEST` };
const answered = getForegroundData.success({ siteMessages: [] });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['they come', () => answered],
  ['its patience ends', () => void jest.advanceTimersByTime(600)],
])('a screen waits for the first banners until %s, and never again', (_, end) => {
  const { store } = configureStore();
  store.dispatch(asked);
  const { result } = renderScreenHook(useAreSiteMessagesAwaited, { store });
  expect(result.current).toBe(true);

  act(() => {
    // Only the first case yields an action to dispatch; the other just moves the clock by the full
    // 600 ms.
    const news = end();
    if (news) store.dispatch(news);
  });
  expect(result.current).toBe(false);
  // A later request must not bring the waiting back, or content already shown would be hidden
  // again.
  act(() => void store.dispatch(asked));
  expect(result.current).toBe(false);
});
