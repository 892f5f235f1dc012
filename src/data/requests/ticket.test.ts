import type { AxiosAdapter } from 'axios';
import { AxiosError } from 'axios';

import { httpClient } from '@/data/api/httpClient';
import { configureStore } from '@/data/store/configureStore';

import { storeOf } from '../../../tests/localStore';

import { findPayment, PAYMENT_IN_DOUBT, payTicket } from './ticket';

const PAYMENT = { appointmentId: 100401, ticketId: 100401, paymentProfileId: 10040 };
const IN_DOUBT = { status: 'ERROR', error: PAYMENT_IN_DOUBT };
const REFUSED = { status: 'ERROR', error: 'Your card was declined.' };

/** What becomes of a payment on its way: to the back end and back, or from it. */
type Road = 'carried out' | 'swallowed' | 'answer lost' | 'lost';

async function customerWhosePaymentIs(road: Road) {
  const { store, world } = await storeOf('proplus');
  const backend = httpClient.defaults.adapter as AxiosAdapter;
  httpClient.defaults.adapter = async (config) => {
    if (!config.url?.endsWith('/payTicketForSelfCheckout')) return backend(config);
    const answer = road === 'carried out' || road === 'answer lost' ? await backend(config) : undefined;
    if (road === 'answer lost' || road === 'lost') throw new AxiosError('Network Error');
    return answer ?? { data: {}, status: 200, statusText: '', headers: {}, config };
  };
  return { store, account: world.findAccount('proplus@velmora.example')! };
}

afterEach(() => jest.useRealTimers());

it.each<[Road, object]>([
  ['carried out', { status: 'SUCCESS' }],
  ['answer lost', { status: 'SUCCESS' }],
  ['swallowed', IN_DOUBT],
  ['lost', IN_DOUBT],
])('ends a payment that was %s as the visit says', async (road, end) => {
  const { store } = await customerWhosePaymentIs(road);
  expect(await store.dispatch(payTicket(PAYMENT))).toEqual(end);
});

it('leaves no doubt about a declined card', async () => {
  const { store, account } = await customerWhosePaymentIs('carried out');
  account.paymentMethods.forEach((method) => (method.isDeclined = true));
  expect(await store.dispatch(payTicket(PAYMENT))).toEqual(REFUSED);
  expect(store.getState().visitPayments).toEqual({});
});

it('remembers a payment in doubt over a new start, until the visit is paid or no record lags any more', async () => {
  const { store, account } = await customerWhosePaymentIs('swallowed');
  await store.dispatch(payTicket(PAYMENT));
  const next = configureStore();
  await next.restored;
  expect(next.store.getState().visitPayments).toEqual(store.getState().visitPayments);

  jest.useFakeTimers({ advanceTimers: 50 });
  expect(await store.dispatch(findPayment(PAYMENT.appointmentId))).toEqual(IN_DOUBT);
  jest.setSystemTime(Date.now() + 20 * 60_000);
  expect(await store.dispatch(findPayment(PAYMENT.appointmentId))).toMatchObject({
    error: expect.stringMatching('did not complete'),
  });
  expect(store.getState().visitPayments).toEqual({});

  await store.dispatch(payTicket(PAYMENT));
  account.salonFile.visits.find(({ id }) => id === PAYMENT.appointmentId)!.end = 'CHARGED';
  expect(await store.dispatch(findPayment(PAYMENT.appointmentId))).toEqual({ status: 'SUCCESS' });
});
