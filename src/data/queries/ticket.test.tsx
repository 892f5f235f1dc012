import { act, waitFor } from '@testing-library/react-native';
import type { AxiosAdapter } from 'axios';

import { httpClient } from '@/data/api/httpClient';

import { storeOf } from '../../../tests/localStore';
import { renderScreenHook } from '../../../tests/renderScreen';

import { useAppointmentById } from './appointments';
import { usePayTicket } from './ticket';

it.each([
  { data: {}, isCharged: false, status: 'ERROR' },
  { data: null, isCharged: false, status: 'ERROR' },
  { data: {}, isCharged: true, status: 'SUCCESS' },
  { data: null, isCharged: true, status: 'SUCCESS' },
])(
  'ends a payment answered with $data in $status (charged: $isCharged)',
  async ({ data, isCharged, status }) => {
    const { store } = await storeOf('proplus');
    const backend = httpClient.defaults.adapter as AxiosAdapter;
    httpClient.defaults.adapter = async (config) => {
      if (!config.url?.endsWith('/payTicketForSelfCheckout')) return backend(config);
      if (isCharged) await backend(config);
      return { data, status: 200, statusText: '', headers: {}, config };
    };
    const { result } = renderScreenHook(
      () => ({ visit: useAppointmentById({ appointmentId: 100401 }), payment: usePayTicket() }),
      { store },
    );
    await waitFor(() => expect(result.current.visit.enrichedReservation).toBeDefined());

    await act(() =>
      result.current.payment.run({ appointmentId: 100401, ticketId: 100401, paymentProfileId: 10040 }),
    );
    expect(result.current.payment.outcome).toMatchObject({ status });
  },
);
