import { act } from '@testing-library/react-native';

import { renderScreenHook } from '../../../tests/renderScreen';

import { configureStore } from './configureStore';
import { Refusal, requestAction } from './requestAction';
import { useOutcome } from './useOutcome';

const save = requestAction('SAVE', async (outcome: 'well' | 'badly') => {
  if (outcome === 'badly') throw new Refusal('No luck');
});

function setUp() {
  const { store } = configureStore();
  const outcomes: string[] = [];
  const watch = () =>
    renderScreenHook(
      () =>
        useOutcome(save, {
          onStart: () => outcomes.push('start'),
          onSuccess: () => outcomes.push('success'),
          onError: (error) => outcomes.push(`error: ${error}`),
        }),
      { store },
    );
  return { store, outcomes, watch };
}

it('tells every run once, also when two end alike and together', async () => {
  const { store, outcomes, watch } = setUp();
  const { rerender } = watch();
  await act(async () => {
    await Promise.all([
      store.dispatch(save('well')),
      store.dispatch(save('well')),
      store.dispatch(save('badly')),
    ]);
  });
  rerender({});
  expect(outcomes).toEqual(['start', 'start', 'start', 'success', 'success', 'error: No luck']);
});

it('says nothing of what ended before, and nothing of a reset', async () => {
  const { store, outcomes, watch } = setUp();
  await store.dispatch(save('well'));
  watch();
  await act(() => store.dispatch(save.reset()));
  expect(outcomes).toEqual([]);
});
