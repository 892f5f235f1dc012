/*
 * Checks ticket payments through the API: which ones are refused, and that a paid ticket stays as
 * it was. A helper signs a demo customer in and gives back her visit along with a function that
 * posts calls about it, so the tests can compare the replies with the stored visit.
 */
import { createBackend } from '../server/app';
import { startWorld } from '../server/world';

const backend = createBackend({ withControl: false });

function as(persona: string) {
  const world = startWorld('tickets');
  const account = world.findAccount(`${persona}@velmora.example`)!;
  const visit = account.salonFile.visits[0]!;
  // Brings the visit to the point where it can be paid, whoever the customer is. Otherwise
  // payTicket could stop at NOT_READY, before the check that a case is about.
  visit.states.push({ state: 'SERVICE-COMPLETE', since: world.now() });
  const headers = { 'x-world': 'tickets', 'x-cust-auth': world.signIn(account).token };
  const post = async (path: string, sent: object) => {
    const body = JSON.stringify({ appointmentId: visit.id, ticketId: visit.id, ...sent });
    return (await backend.request(`/api${path}`, { method: 'POST', headers, body })).json();
  };
  return { visit, post };
}

it.each([
  { persona: 'proplus', paymentProfileId: 10020, message: 'There is no such payment method' },
  { persona: 'trouble', paymentProfileId: 10080, message: 'Your card was declined.' },
  { persona: 'payer', paymentProfileId: 12500, message: 'Please add a shipping address.' },
])('refuses the payment of $persona: $message', async ({ persona, paymentProfileId, message }) => {
  const { visit, post } = as(persona);
  expect(await post('/payTicketForSelfCheckout', { paymentProfileId })).toMatchObject({ err: { message } });
  expect(visit.end).toBeUndefined();
});

it('takes no second payment and no change to a paid ticket', async () => {
  const { visit, post } = as('proplus');
  await post('/payTicketForSelfCheckout', { paymentProfileId: 10041 });
  // A copy, because calls change the visit in place and comparing it with itself would prove
  // nothing.
  const paid = structuredClone(visit);
  expect(paid.paidWith?.ccNum).toBe('4444');

  // These are the calls that go through unpaidVisitIn. The second payment names another method,
  // 10040, so a change of paidWith would show.
  for (const [path, sent] of Object.entries({
    '/payTicketForSelfCheckout': { paymentProfileId: 10040 },
    '/setTipAmount': { tip: 5 },
    '/addPromoToTicket': { promoCode: 'GLOW5' },
    '/removePromoFromTicket': { promoId: 502 },
    '/addProductToTicket': { productId: 141 },
    '/removeProductFromTicket': { productData: { id: 140 } },
    '/setAppointmentUseCredits': { useCredits: true },
  })) {
    expect(await post(path, sent)).toMatchObject({ err: { code: 'TICKET_CLOSED' } });
  }
  expect(structuredClone(visit)).toEqual(paid);
});
