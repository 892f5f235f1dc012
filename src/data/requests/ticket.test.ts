/*
 * Checks how a payment is judged paid, refused or in doubt from two things: the answer to it and
 * what the visit says afterwards. A customer gets a ticket from the simulated back end, then the
 * HTTP adapter is replaced to spoil the answer, and the outcome is compared with what the device
 * remembers. The last test carries a doubt over to a second store and moves the clock past the
 * time in which records may lag.
 */
import type { AxiosAdapter } from 'axios';
import { AxiosError } from 'axios';

import { httpClient } from '@/data/api/httpClient';
import { TicketService } from '@/data/api/services';
import { configureStore } from '@/data/store/configureStore';

import { storeOf } from '../../../tests/localStore';

import { findPayment, knownOf, PAYMENT_IN_DOUBT, payTicket } from './ticket';

const IDS = { appointmentId: 100401, ticketId: 100401 };
/**
 * In these three, outcome is what the dispatch resolves to and known is what knownOf makes of the
 * remembered payment. A refused one leaves nothing to know.
 */
const PAID = { outcome: { status: 'SUCCESS' }, known: 'PAID' };
const IN_DOUBT = { outcome: { status: 'ERROR', error: PAYMENT_IN_DOUBT }, known: 'IN_DOUBT' };
const REFUSED = { outcome: { status: 'ERROR', error: 'No luck' }, known: undefined };

/**
 * Only the last has data.err, the mark of a refusal. The gateway's record has just a message, so
 * it proves no more than silence does.
 */
const ANSWERS: Record<string, { status: number; data: unknown } | undefined> = {
  'no answer': undefined,
  'a bare 500': { status: 500, data: '' },
  'a 502 with a web page': { status: 502, data: '<html>Bad gateway</html>' },
  'a 504 with a record of the gateway’s': { status: 504, data: { message: 'Endpoint request timed out' } },
  'a web page': { status: 200, data: '<!doctype html><title>Welcome to our Wi-Fi</title>' },
  'an empty body': { status: 200, data: '' },
  'an error record': { status: 500, data: { err: { message: 'No luck' } } },
};
/** How the visit reads after the payment. */
const VISITS = ['paid', 'as before', 'not at all'] as const;
type Visit = (typeof VISITS)[number];

/**
 * A visit that reads as paid outweighs any answer, even an error record. Without that, the error
 * record is a refusal also when the visit can't be read.
 */
function endOf(answer: string, visit: Visit) {
  if (visit === 'paid') return PAID;
  return answer === 'an error record' ? REFUSED : IN_DOUBT;
}

/**
 * The total shown is the ticket's own, so payTicket finds no difference and sends the payment
 * unless a test changes the visit first. That visit is the back end's own record: what a test
 * writes to it shows in later answers.
 */
async function customer() {
  const { store, world } = await storeOf('proplus');
  const { data } = await TicketService.createOrGetTicketForSelfCheckout(IDS);
  const payment = { ...IDS, paymentProfileId: 10040, shownTotal: data.paymentInfo.totals.total };
  const { visits } = world.findAccount('proplus@velmora.example')!.salonFile;
  return {
    store,
    pay: () => store.dispatch(payTicket(payment)),
    visit: visits.find(({ id }) => id === IDS.appointmentId)!,
    known: () => knownOf(store.getState().visitPayments[IDS.appointmentId], Date.now()),
  };
}

/** Only the payment of a visit that reads as paid is carried out. */
function spoil(answer: string, visit: Visit) {
  const backend = httpClient.defaults.adapter as AxiosAdapter;
  let isSent = false;
  httpClient.defaults.adapter = async (config) => {
    // Reads before the payment must get through, or payTicket would stop without sending. Only
    // those after it fail when the visit is to read as not at all.
    if (!config.url?.endsWith('/payTicketForSelfCheckout')) {
      if (isSent && visit === 'not at all') throw new AxiosError('Network Error');
      return backend(config);
    }
    isSent = true;
    // The payment is really made here, but its answer is dropped for the spoiled one.
    if (visit === 'paid') await backend(config);
    const spoiled = ANSWERS[answer];
    if (!spoiled) throw new AxiosError('Network Error');
    const response = { ...spoiled, statusText: '', headers: {}, config };
    if (spoiled.status < 300) return response;
    // An adapter has to reject a bad status itself, and the response must hang on the error, since
    // that is where the error record is looked for.
    throw new AxiosError('Request failed', undefined, config, undefined, response);
  };
}

afterEach(() => jest.useRealTimers());

// Seven answers by three readings of the visit make 21 cases.
it.each(Object.keys(ANSWERS).flatMap((answer) => VISITS.map((visit) => ({ answer, visit }))))(
  'takes only an error record for a refusal: $answer, and the visit reads $visit',
  async ({ answer, visit }) => {
    const { pay, known } = await customer();
    spoil(answer, visit);
    const end = endOf(answer, visit);
    expect(await pay()).toEqual(end.outcome);
    expect(known()).toBe(end.known);
  },
);

it('sends nothing for a visit that was paid at the desk', async () => {
  const { pay, visit } = await customer();
  visit.end = 'CHARGED';
  const send = jest.spyOn(TicketService, 'payTicketForSelfCheckout');
  expect(await pay()).toEqual(PAID.outcome);
  expect(send).not.toHaveBeenCalled();
});

it('sends nothing for a ticket that costs something else, or that it can’t read', async () => {
  const { pay, known, visit } = await customer();
  // Twenty more than she was shown is far beyond the half cent allowed for rounding.
  visit.tips.colorist += 20;
  expect(await pay()).toMatchObject({ error: expect.stringContaining('has changed') });
  httpClient.defaults.adapter = () => Promise.reject(new AxiosError('Network Error'));
  expect(await pay()).toMatchObject({ error: expect.stringContaining('did not complete') });
  // A payment is remembered only just before it is sent, so neither attempt may have left a trace.
  expect(known()).toBeUndefined();
  expect(visit.end).toBeUndefined();
});

it('remembers a payment in doubt over a new start, until the visit is paid or no record lags any more', async () => {
  const { store, pay, known, visit } = await customer();
  spoil('no answer', 'as before');
  await pay();
  // A second store stands for the new start. It has the payment only once restored has resolved.
  const next = configureStore();
  await next.restored;
  expect(next.store.getState().visitPayments).toEqual(store.getState().visitPayments);

  const find = () => store.dispatch(findPayment(IDS.appointmentId));
  // The clock still advances by itself, so the one-second pauses between looks end without being
  // stepped.
  jest.useFakeTimers({ advanceTimers: 50 });
  expect(await find()).toEqual(IN_DOUBT.outcome);
  // Twenty minutes exceed the fifteen for which a paid visit may read as unpaid.
  const passTime = () => jest.setSystemTime(Date.now() + 20 * 60_000);
  passTime();
  // Time alone doesn't end a doubt: it takes another look at the visit.
  expect(known()).toBe('IN_DOUBT');
  expect(await find()).toMatchObject({ error: expect.stringMatching('did not complete') });
  expect(known()).toBeUndefined();

  // The spoiled adapter is still in place, so this payment ends in doubt too, with a sentAt of its
  // own.
  await pay();
  visit.end = 'CHARGED';
  expect(await find()).toEqual(PAID.outcome);
  expect(known()).toBe('PAID');
  // Its own record may say otherwise by then: the salon can open a ticket again.
  passTime();
  expect(known()).toBeUndefined();
});
