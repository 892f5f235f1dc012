/*
 * Checks that a whole tip wins over a split sent just before it. The step leaves a split waiting,
 * sendSplit starts it, and setTip holds its own request back until that one has settled.
 */
import { act, waitFor } from '@testing-library/react-native';

import { storeOf } from '../../../../../tests/localStore';
import { renderScreenHook } from '../../../../../tests/renderScreen';

import { useTips } from './useTips';

it('sets a whole tip that was chosen while a split was on its way', async () => {
  const { store, world } = await storeOf('proplus');
  const { result } = renderScreenHook(() => useTips({ appointmentId: 100401, ticketId: 100401 }, []), {
    store,
  });
  act(() => result.current.step('assistant', 0.5));
  // Both calls share one act, so the whole tip is asked for before the split has its answer.
  act(() => {
    result.current.sendSplit();
    result.current.setTip(30);
  });
  const visit = world.findAccount('proplus@velmora.example')!.salonFile.visits[0]!;
  // The colorist gets all 30 and the assistant's 0.5 is gone, so the split was not the last write.
  await waitFor(() => expect(visit.tips).toEqual({ colorist: 30, assistant: 0 }));
  await waitFor(() => expect(result.current.isRunning).toBe(false));
});
