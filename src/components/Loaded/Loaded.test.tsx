/*
 * Feeds Loaded a query or a request in various states and checks what it shows. Data that is
 * present wins over a renewal under way or failed; without data, loading shows the waiting element
 * and the other cases offer a refresh.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { configureStore } from '@/data/store/configureStore';

import { renderScreen } from '../../../tests/renderScreen';

import { Loaded } from './Loaded';

/**
 * Serves as refetch and as retry, so one count covers both kinds of source; it is cleared before
 * each case.
 */
const retry = jest.fn();
/**
 * The defaults describe an idle query without data, and each case overrides what it needs.
 */
const query = (state: object) => ({
  query: { data: undefined as string | undefined, error: null, isFetching: false, refetch: retry, ...state },
});
const request = (status: 'LOADING' | 'SUCCESS' | 'ERROR', data?: string) => ({
  request: { status, error: undefined, retry },
  data,
});
const error = new Error('No luck');

it.each([
  ['a query under way', query({ isFetching: true }), 'waiting'],
  ['a failed query', query({ error }), 'Refresh'],
  ['a failed query that is tried again', query({ error, isFetching: true }), 'waiting'],
  ['a query whose renewal failed', query({ error, data: 'content' }), 'content'],
  ['a request under way', request('LOADING'), 'waiting'],
  ['a failed request', request('ERROR'), 'Refresh'],
  ['a request that brought nothing', request('SUCCESS'), 'Refresh'],
  ['a request that renews what is there', request('LOADING', 'content'), 'content'],
])('%s', (_, source, shown) => {
  retry.mockClear();
  renderScreen(
    <Provider store={configureStore().store}>
      <Loaded<string> {...source} waiting={<Text>waiting</Text>}>
        {(data) => <Text>{data}</Text>}
      </Loaded>
    </Provider>,
  );
  // getByText throws when the expected text is absent. Pressing it then shows that only the
  // refresh control calls retry.
  fireEvent.press(screen.getByText(shown));
  expect(retry).toHaveBeenCalledTimes(shown === 'Refresh' ? 1 : 0);
});
