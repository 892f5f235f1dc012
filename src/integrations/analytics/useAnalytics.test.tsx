import { act } from '@testing-library/react-native';

import { getInitializationData } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';
import { analytics } from '@/platform/analytics';

import { renderScreenHook } from '../../../tests/renderScreen';

import { useAnalytics } from './useAnalytics';

jest.mock('@/platform/analytics', () => ({ analytics: { track: jest.fn(), screen: jest.fn() } }));

function setUp() {
  const { store } = configureStore();
  store.dispatch(getInitializationData.success({ trackProps: { source: 'app' }, userData: { id: 7 } }));
  return { store, ...renderScreenHook(useAnalytics, { store }) };
}

it('lets no caller override who the customer is or what the back end tracks', () => {
  const { result } = setUp();
  result.current.trackEvent({ eventName: 'LOG_IN', properties: { userId: 1, source: 'x', type: 'email' } });
  expect(analytics.track).toHaveBeenLastCalledWith('Authentication screen - Log In successful', {
    type: 'email',
    source: 'app',
    userId: 7,
    guestId: null,
  });
});

it('keeps its functions until the facts change, since effects depend on them', () => {
  const { store, result, rerender } = setUp();
  const before = result.current;
  rerender({});
  expect(result.current).toBe(before);
  act(() => void store.dispatch(getInitializationData.success({ userData: { id: 7 } })));
  rerender({});
  expect(result.current).not.toBe(before);
});

it.each([
  [
    'HEADER_SHOPPING_BAG_FALLBACK_CLICK',
    ['PDPScreen'],
    'PDPScreen Home screen header - shopping bag clicked',
  ],
  ['DASHBOARD_MUST_HAVES_SECTION_ITEM_TAP', ['Gloss'], 'Your must-haves carousel - item clicked'],
  ['HEADER_SHOPPING_BAG_FALLBACK_CLICK', [], '{0} Home screen header - shopping bag clicked'],
] as const)('fills %s with %j', (event, eventParams, name) => {
  setUp().result.current.trackLegacyEvent({ event, eventParams: [...eventParams] });
  expect(analytics.track).toHaveBeenLastCalledWith(name, expect.anything());
});
