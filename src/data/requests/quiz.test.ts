import { waitFor } from '@testing-library/react-native';

import { httpClient } from '@/data/api/httpClient';
import { useOwnRequest } from '@/data/store/useOwnRequest';

import { renderScreenHook } from '../../../tests/renderScreen';

import { getQuizAnswers } from './quiz';

const SAVED_ANSWERS = getQuizAnswers();

it.each([
  { data: {}, status: 'ERROR' },
  { data: null, status: 'ERROR' },
  { data: { answers: {} }, status: 'SUCCESS' },
])('ends with $status when the saved answers are $data', async ({ data, status }) => {
  jest.spyOn(httpClient, 'request').mockResolvedValue({ data });
  const log = jest.spyOn(console, 'error').mockImplementation().mockClear();
  const { result } = renderScreenHook(() => useOwnRequest(SAVED_ANSWERS));
  await waitFor(() => expect(result.current.status).toBe(status));
  expect(log).toHaveBeenCalledTimes(status === 'ERROR' ? 1 : 0);
});
