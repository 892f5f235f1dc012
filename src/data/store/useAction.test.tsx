import { act } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { Provider } from 'react-redux';
import { z } from 'zod';

import { httpClient } from '@/data/api/httpClient';
import { gives, post, sends } from '@/data/api/operation';
import { queryCache } from '@/data/queries/queryCache';
import { typedMutation } from '@/data/queries/typedQuery';

import { renderScreenHook } from '../../../tests/renderScreen';

import { configureStore } from './configureStore';
import { requestAction } from './requestAction';
import { useAction } from './useAction';

const send = jest.spyOn(httpClient, 'request');
const operation = post('/pay', sends<number>, gives<string>);
const pay = requestAction('PAY', async (data: number) => (await httpClient.request<string>({ data })).data);
const usePayMutation = typedMutation(operation, z.string(), { renews: [operation] });

function show(useChange: typeof usePayMutation) {
  const { store } = configureStore();
  return renderScreenHook(useChange, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result;
}

afterEach(() => {
  send.mockReset();
  queryCache.clear();
});

describe.each([
  ['useAction', () => useAction(pay)],
  ['typedMutation', usePayMutation],
])('%s', (_, useChange) => {
  it('sends one request for a double press, and lets the caller go on once', async () => {
    let answer = (_: object) => {};
    send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const change = show(useChange);
    const goOn = jest.fn();
    await act(async () => [1, 2].forEach((press) => change.current.run(press).then(goOn, goOn)));
    expect(change.current.isRunning).toBe(true);

    await act(async () => answer({ data: 'receipt' }));
    expect(send).toHaveBeenCalledTimes(1);
    expect(goOn.mock.calls).toEqual([[{ status: 'SUCCESS', result: 'receipt' }]]);
    expect(change.current.isRunning).toBe(false);
  });

  it('can be tried again after a failure', async () => {
    send.mockRejectedValueOnce(new AxiosError('Declined')).mockResolvedValueOnce({ data: 'receipt' });
    const change = show(useChange);
    await act(() => change.current.run(1));
    expect(change.current.outcome).toEqual({ status: 'ERROR', error: 'Declined' });
    await act(() => change.current.run(1));
    expect(change.current.outcome?.status).toBe('SUCCESS');
  });
});

it('renews what a mutation made stale', async () => {
  send.mockResolvedValue({ data: 'receipt' });
  const key = ['/pay', null, 0];
  queryCache.setQueryData(key, 'old');
  const change = show(usePayMutation);
  await act(() => change.current.run(1));
  expect(queryCache.getQueryState(key)?.isInvalidated).toBe(true);
});
