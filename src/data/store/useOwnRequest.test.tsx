import { act, waitFor } from '@testing-library/react-native';

import { renderScreenHook } from '../../../tests/renderScreen';

import { configureStore } from './configureStore';
import { Refusal, requestAction } from './requestAction';
import { useOwnRequest } from './useOwnRequest';

const answers = new Map<string, (problem?: string) => void>();
const load = requestAction('LOAD', async (name: string) => {
  const problem = await new Promise<string | undefined>((resolve) => answers.set(name, resolve));
  if (problem) throw new Refusal(problem);
});
const answer = (name: string, problem?: string) => act(async () => answers.get(name)!(problem));

it('knows how its own last run ended, whatever else runs', async () => {
  const { store } = configureStore();
  const show = (name: string) =>
    renderScreenHook(useOwnRequest, {
      initialProps: load(name),
      store,
    });
  const one = show('one');
  const other = show('other');
  await answer('one', 'No luck');
  expect(one.result.current).toMatchObject({ status: 'ERROR', error: 'No luck' });
  expect(other.result.current.status).toBe('LOADING');

  act(() => one.result.current.retry());
  expect(one.result.current.status).toBe('LOADING');
  await answer('one');
  expect(one.result.current.status).toBe('SUCCESS');

  other.rerender(load('next'));
  await answer('next');
  await answer('other', 'Too late');
  await waitFor(() => expect(other.result.current.status).toBe('SUCCESS'));
});
