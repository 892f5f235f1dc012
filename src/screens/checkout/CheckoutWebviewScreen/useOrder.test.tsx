/*
 * Plays the web view's events to the hook, and checks the hold and whether an order is reported.
 */
import { act, waitFor } from '@testing-library/react-native';

import { isHeldOn } from '@/data/store/holds';

import { storeOf } from '../../../../tests/localStore';
import { renderScreenHook } from '../../../../tests/renderScreen';

import { useOrder } from './useOrder';

it.each([
  { bag: 'emptied', timesOrdered: 1 },
  { bag: 'as it was', timesOrdered: 0 },
])('asks the bag when the answer is lost: $bag', async ({ bag, timesOrdered }) => {
  const { store, world } = await storeOf('plus');
  const onOrdered = jest.fn();
  const { result } = renderScreenHook(() => useOrder('checkout', onOrdered), { store });
  const { onLoadStart, onLoad, onError } = result.current;
  // The first load only brings the stage from "opening" to "there", so nothing is held until the
  // second one starts.
  onLoadStart();
  onLoad();
  expect(isHeldOn('checkout')).toBe(false);

  onLoadStart();
  expect(isHeldOn('checkout')).toBe(true);
  // An empty bag is the sign that the order went through, though its page never came.
  if (bag === 'emptied') world.findAccount('plus@velmora.example')!.bags.active!.lines = [];
  await act(async () => onError());
  await waitFor(() => expect(isHeldOn('checkout')).toBe(false));
  expect(onOrdered).toHaveBeenCalledTimes(timesOrdered);
});
