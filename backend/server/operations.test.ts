/*
 * Tries out the operations of the API table against the back end, in process and without a port.
 * Each row joins an operation with its case, starts a world named after the operation, signs in
 * the demo customer if the case names one, and sends what the operation's own send and query
 * functions produce. The answer must have status 200 and, where the case gives a schema, pass it.
 */
import axios from 'axios';

import type { Operation } from '@/data/api/operation';
import { operations } from '@/data/api/operations';

import { addressCases } from '../addresses/cases';
import { bookingCases } from '../booking/cases';
import { customerCases } from '../customers/cases';
import { dashboardCases } from '../dashboard/cases';
import { membershipCases } from '../memberships/cases';
import { orderCases } from '../orders/cases';
import { paymentCases } from '../payments/cases';
import { personalisationCases } from '../personalisation/cases';
import { productCases, reviewCases } from '../products/cases';
import { quizCases } from '../quiz/cases';
import { salonCases } from '../salons/cases';
import { mediaCases, miscCases, notificationCases } from '../settings/cases';
import { shopCases } from '../shop/cases';
import { subscriptionCases } from '../subscriptions/cases';
import { tryOnCases } from '../tryOn/cases';
import { appointmentCases, ticketCases } from '../visits/cases';

import { createBackend } from './app';
import type { CasesOf } from './case';
import { startWorld } from './world';

/**
 * The keys must be those of operations, since the rows below look up each operation by area and
 * name. The mapped type turns a forgotten area into a type error.
 */
const cases: { [Area in keyof typeof operations]: CasesOf<Area> } = {
  customer: customerCases,
  misc: miscCases,
  media: mediaCases,
  notification: notificationCases,
  personalisation: personalisationCases,
  quiz: quizCases,
  tryOn: tryOnCases,
  shop: shopCases,
  salon: salonCases,
  dashboard: dashboardCases,
  appointment: appointmentCases,
  booking: bookingCases,
  ticket: ticketCases,
  payment: paymentCases,
  subscription: subscriptionCases,
  membership: membershipCases,
  product: productCases,
  review: reviewCases,
  order: orderCases,
  address: addressCases,
};

const backend = createBackend({ withControl: false });

// Some operations send a mail, which is printed for whoever tries the app out.
jest.spyOn(console, 'log').mockImplementation();

/** Sends what the app would send. */
function call({ method, path, send, query }: Operation, argument: unknown, headers: Record<string, string>) {
  // For a GET, what send returns becomes the address parameters; for other methods, those come
  // from query, if the operation has one.
  const sent = send(argument);
  const params = method === 'GET' ? sent : query?.(argument);
  const body = method === 'POST' ? JSON.stringify(sent ?? {}) : undefined;
  // axios writes lists as "ids[]=1&ids[]=2", the form that the back end's queryOf reads.
  return backend.request(axios.getUri({ url: `/api${path}`, params }), { method, headers, body });
}

/**
 * Object.entries loses the link between a case and its operation, hence the casts.
 */
const rows = Object.entries(cases).flatMap(([area, areaCases]) =>
  Object.entries(areaCases).map(([name, tried]) => ({
    name,
    operation: operations[area as keyof typeof operations][name as never] as Operation,
    tried: tried as { as?: string; sends?: unknown; gives?: { parse: (answer: unknown) => unknown } },
  })),
);

it.each(rows)('$name answers with its record', async ({ name, operation, tried: { as, sends, gives } }) => {
  // The x-world header below has to carry the same name, or the call would reach a world that does
  // not know the token.
  const world = startWorld(name);
  const account = as ? world.findAccount(`${as}@velmora.example`)! : world.guest;
  const token = as && world.signIn(account).token;
  // Worked out after the world exists and the customer is signed in, so ids and tokens come from
  // this very world.
  const argument = typeof sends === 'function' ? sends(account, world) : sends;

  const response = await call(operation, argument, {
    'x-world': name,
    ...(token && { 'x-cust-auth': token }),
  });
  const answer = await response.json();

  // Comparing err as well makes a failure show its code and message. On success it is undefined,
  // which toEqual treats as absent.
  expect({ status: response.status, err: answer.err }).toEqual({ status: 200 });
  gives?.parse(answer);
});
