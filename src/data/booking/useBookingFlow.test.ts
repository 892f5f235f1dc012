import type { InternalAxiosRequestConfig } from 'axios';

import { httpClient } from '@/data/api/httpClient';
import type { TimeSlot } from '@/data/records/salon';

import type { BookingChoices } from './useBookingFlow';
import { useBookingFlow } from './useBookingFlow';
import { canStepBack, disabledSteps } from './useDisabledStepsMap';

const flow = useBookingFlow.getState;
const SLOT = { slotNum: 8, time: '1:00 pm' } as TimeSlot;
const PRICING = { availableWeekDays: [2], promoMessage: '$15 off' };

/** The requests so far, each waiting until the test answers it. */
let requests: { answer: (data: unknown) => void; fail: () => void }[];
const settle = () => new Promise((resolve) => setTimeout(resolve));

async function reply(index: number, data?: unknown) {
  await settle();
  if (data === undefined) requests[index]!.fail();
  else requests[index]!.answer(data);
  await settle();
}

beforeEach(() => {
  requests = [];
  httpClient.defaults.adapter = (config: InternalAxiosRequestConfig) =>
    new Promise((resolve, reject) => {
      requests.push({
        answer: (data) => resolve({ data, status: 200, statusText: '', headers: {}, config }),
        fail: () => reject(new Error('Network Error')),
      });
    });
  flow().reset();
});
afterEach(() => jest.useRealTimers());

it.each([
  { answer: PRICING, variablePricingInfo: PRICING },
  { answer: { availableWeekDays: [2] }, variablePricingInfo: null },
  { answer: undefined, variablePricingInfo: null },
])('stores a salon once its pricing was answered with $answer', async ({ answer, variablePricingInfo }) => {
  useBookingFlow.setState({ trsId: 7, variablePricingInfo: PRICING });
  flow().setTRSId(12);
  flow().setSelectedTimeSlot(SLOT);
  expect(flow().trsId).toBe(7);
  await reply(0, answer);
  expect(flow()).toMatchObject({
    trsId: 12,
    variablePricingInfo,
    selectedTimeSlot: null,
    isTRSLoading: false,
  });
});

it('keeps the latest choice, whichever answer comes last', async () => {
  flow().setTRSId(1);
  flow().setTRSId(2);
  flow().setServiceId(3);
  const chosen = flow().setServiceId(4);
  expect(flow().isServiceLoading).toBe(true);
  await reply(1, PRICING);
  await reply(0, PRICING);
  await reply(3);
  await reply(2, 'tss_roots_only');
  await chosen;
  expect(flow()).toMatchObject({ trsId: 2, serviceId: 4, serviceCode: null, isServiceLoading: false });
});

it('drops what is answered after a reset', async () => {
  flow().setTRSId(1);
  flow().setServiceId(3);
  const added = flow().addPvProPlusToCart();
  flow().reset();
  for (const [index, answer] of [PRICING, 'tss_gloss', {}].entries()) await reply(index, answer);
  expect(flow()).toMatchObject({ trsId: null, serviceId: null, isPvProPlusMembershipOptIn: false });
  expect(await added).toEqual({ status: 'NOT_STARTED' });
});

it('changes the membership one request at a time, and not at all when that fails', async () => {
  const changes = [flow().addPvProPlusToCart(), flow().addPvProPlusToCart()];
  await reply(0, { items: [] });
  expect(requests).toHaveLength(1);
  expect(await Promise.all(changes)).toEqual([{ status: 'SUCCESS' }, { status: 'NOT_STARTED' }]);

  const removed = flow().removePvProPlusFromCart();
  flow().setPvProPlusMembershipOptIn(false);
  await reply(1);
  expect(flow()).toMatchObject({ isPvProPlusMembershipOptIn: true, isPvProPlusLoading: false });
  expect(await removed).toEqual({ status: 'ERROR' });
});

it('takes an answer without the cart for no membership', async () => {
  flow().addPvProPlusToCart();
  await reply(0, {});
  expect(flow()).toMatchObject({ isPvProPlusMembershipOptIn: false, isPvProPlusLoading: false });
});

it('a flow that slides away takes its own choices along, and not those of the next', () => {
  useBookingFlow.setState({ rescheduleAppointmentId: 1, promotionsCodes: ['GLOW5'] });
  flow().abandon();
  expect(flow().promotionsCodes).toEqual(['GLOW5']);
  flow().setEditAppointmentId(2);
  flow().forgetAbandoned();
  expect(flow()).toMatchObject({ editAppointmentId: 2, rescheduleAppointmentId: null, promotionsCodes: [] });
});

it('begins today, also when the app stayed open overnight', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 20, 23) });
  flow().reset();
  useBookingFlow.setState({ selectedTimeSlot: SLOT, step: 3 });
  flow().begin();
  expect(flow()).toMatchObject({ selectedTimeSlot: SLOT, step: 3 });
  jest.setSystemTime(new Date(2026, 11, 21, 8));
  flow().begin();
  expect(flow().selectedDate.getDate()).toBe(21);
  expect(flow()).toMatchObject({ selectedTimeSlot: null, step: 2 });
});

it.each<[string, Partial<BookingChoices>, disabled: string, stepsBackFrom: number]>([
  ['nothing', {}, 'service date review', 1],
  ['a salon', { trsId: 1 }, 'date review', 1],
  ['everything', { trsId: 1, serviceId: 2, selectedTimeSlot: SLOT }, '', 1],
  ['an edit', { editAppointmentId: 9, trsId: 1, serviceId: 2 }, 'location review', 2],
  ['a reschedule', { rescheduleAppointmentId: 9 }, 'location service', 3],
])('knows the steps for %s', (_, chosen, disabled, stepsBackFrom) => {
  const choices = { ...flow(), ...chosen };
  const names = Object.entries(disabledSteps(choices)).flatMap(([name, isDisabled]) =>
    isDisabled ? name : [],
  );
  expect(names.join(' ')).toBe(disabled);
  expect([0, 1, 2, 3].find((step) => canStepBack({ ...choices, step }))).toBe(stepsBackFrom);
});
