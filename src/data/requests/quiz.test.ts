/*
 * Checks which saved answers count as a failure, given what the store already knows of the
 * customer. The store is seeded through the initialization action, the HTTP client returns one
 * fixed body, and a hook runs the request.
 */
import { waitFor } from '@testing-library/react-native';

import { httpClient } from '@/data/api/httpClient';
import { configureStore } from '@/data/store/configureStore';
import { useOwnRequest } from '@/data/store/useOwnRequest';

import { renderScreenHook } from '../../../tests/renderScreen';

import { getQuizAnswers } from './quiz';
import { getInitializationData } from './session';

/**
 * Built once out here, so each render hands the hook the same request.
 */
const SAVED_ANSWERS = getQuizAnswers();

// An empty record is fine only while nothing is known, and `null` never is.
it.each([
  { known: { gray: 'some' }, data: {}, status: 'ERROR' },
  { known: {}, data: {}, status: 'SUCCESS' },
  { known: {}, data: null, status: 'ERROR' },
  { known: {}, data: { answers: {} }, status: 'SUCCESS' },
])('ends with $status when $data is saved of the answers $known', async ({ known, data, status }) => {
  jest.spyOn(httpClient, 'request').mockResolvedValue({ data });
  const log = jest.spyOn(console, 'error').mockImplementation().mockClear();
  const { store } = configureStore();
  store.dispatch(getInitializationData.success({ userData: { quizAnswers: { answers: known } } }));
  const { result } = renderScreenHook(() => useOwnRequest(SAVED_ANSWERS), { store });
  await waitFor(() => expect(result.current.status).toBe(status));
  expect(log).toHaveBeenCalledTimes(status === 'ERROR' ? 1 : 0);
});
