import { act, waitFor } from '@testing-library/react-native';

import { httpClient } from '@/data/api/httpClient';
import { useCustomer } from '@/data/session/useCustomer';

import { renderScreenHook } from '../../../tests/renderScreen';

import {
  useBookingFlowServicePackages,
  useCustomerTRS,
  useSelectTRS,
  useTRSLocations,
  useTRSRegions,
} from './salons';

jest.mock('@/platform/location', () => ({ getCurrentPosition: async () => null }));

const send = jest.spyOn(httpClient, 'request');

beforeEach(() => {
  send.mockReset();
  useCustomer.getState().clear();
});

it('takes "no salon chosen" for an answer, and follows a choice', async () => {
  const selectedTRS = { _id: 22, code: 'boca-raton', coordinates: { lat: '26', lon: '-80' } };
  send.mockResolvedValueOnce({ data: {} }).mockResolvedValue({ data: { selectedTRS } });
  const { result } = renderScreenHook(() => ({ own: useCustomerTRS(), choice: useSelectTRS() }));
  await waitFor(() => expect(result.current.own).toEqual({ tressary: undefined, isLoading: false }));
  expect(send).toHaveBeenCalledTimes(1);

  await act(() => result.current.choice.selectTRS('boca-raton'));
  await waitFor(() => expect(result.current.own.tressary?.id).toBe(22));
});

it('offers only active packages, and of two for one service the later', async () => {
  const prepaid = (id: string, status: string, ...includedServicesCodes: string[]) => ({
    ...{ id, status, includedServicesCodes },
    ...{ name: id, expiresAt: '2030-01-01', remaining: 1, total: 3 },
  });
  const data = [
    prepaid('a', 'active', 'roots'),
    prepaid('b', 'active', 'roots'),
    prepaid('c', 'expired', 'roots', 'gloss'),
  ];
  send.mockResolvedValue({ data });
  const { result } = renderScreenHook(useBookingFlowServicePackages);

  await waitFor(() => expect(result.current.bookingFlowServicePackages).toHaveLength(2));
  expect(result.current.getServicePackage('roots')?.id).toBe('b');
  expect(result.current.getServicePackage('gloss')).toBeUndefined();
});

it.each([
  { closest: [], isEmpty: true },
  { closest: [{ name: 'New York', trss: [] }], isEmpty: false },
])('calls the regions empty only once both lists are: $isEmpty', async ({ closest, isEmpty }) => {
  send.mockResolvedValue({ data: { 'Closest to you': closest, 'All regions': [] } });
  const { result } = renderScreenHook(useTRSRegions);
  expect(result.current.isTRSRegionsEmpty).toBe(false);
  await waitFor(() => expect(result.current.trsRegions).toBeDefined());
  expect(result.current.isTRSRegionsEmpty).toBe(isEmpty);
});

it.each([{}, null])('takes %j for a list of salons that failed to load', async (data) => {
  send.mockResolvedValue({ data });
  const { result } = renderScreenHook(useTRSLocations);
  await waitFor(() => expect(result.current.isError).toBe(true), { timeout: 4000 });
});
