import { createBackend } from '../server/app';
import type { World } from '../server/world';
import { startWorld } from '../server/world';

const NOW = new Date('2027-03-02T15:00:00Z');
const backend = createBackend({ withControl: false });
let world: World;

function as(persona: string) {
  const account = world.findAccount(`${persona}@velmora.example`)!;
  const headers = { 'x-world': 'visits', 'x-cust-auth': world.signIn(account).token };
  const read = async (response: Response | Promise<Response>) => (await response).json();
  return {
    account,
    get: (path: string) => read(backend.request(`/api${path}`, { headers })),
    post: (path: string, body: object) =>
      read(backend.request(`/api${path}`, { method: 'POST', headers, body: JSON.stringify(body) })),
  };
}

beforeEach(() => {
  world = startWorld('visits', NOW);
});

it('books a held slot, and only that one', async () => {
  const { account, get, post } = as('new');
  const freeSlots = async () => {
    const day = 'startCalDate=20270303&endCalDate=20270303';
    return (await get(`/getBookingDaysInfo?trsId=11&serviceId=101&${day}`)).bookingDaysInfo[0].timeSlots;
  };
  const [slot, other] = await freeSlots();
  const place = { locationId: 11, serviceId: 101 };
  const { key } = await post('/blockTimeslot', { ...place, date: '20270303', time: slot.time });
  const booking = { ...place, date: 20270303, holdKey: key, promos: [], addOnTreatmentsIds: [] };

  expect((await post('/bookAppointment', { ...booking, timeSlot: other })).err.code).toBe('HOLD_EXPIRED');
  const { createOnlineAppointment } = await post('/bookAppointment', { ...booking, timeSlot: slot });
  const { appointment } = await get(`/getAppointmentById?appointmentId=${createOnlineAppointment._id}`);
  expect(appointment).toMatchObject({ dateValue: 20270303, startTime: slot.time, status: 'OPEN' });
  expect(account.salonFile.visits).toHaveLength(1);
  expect((await freeSlots())[0]).toEqual(other);
});

it('has the same day everywhere', async () => {
  const { account } = as('pro');
  const days = (timeZone: string) =>
    account.salonFile.visits.map(({ startsAt }) => startsAt.toLocaleDateString('en', { timeZone }));
  expect(days('Europe/Berlin')).toEqual(days('America/New_York'));
});

it('lets her check in for a visit that is about to begin, also just before midnight', async () => {
  world = startWorld('visits', new Date('2027-03-03T04:57:00Z'));
  const { account, get } = as('plus');
  expect(await get('/getAppointmentsByLocationToday?locationId=11')).toHaveLength(1);
  expect(account.salonFile.visits[0]!.startsAt.getTime()).toBeGreaterThan(world.now().getTime());
});

it('charges a visit once it is complete, with tip, promotion and credits', async () => {
  const { account, get, post } = as('proplus');
  const { id } = account.salonFile.visits[0]!;
  const ticket = { appointmentId: id, ticketId: id };
  await post('/setTipAmount', { ...ticket, splitTips: { colorist: 10, assistant: 5 } });
  await post('/addPromoToTicket', { ...ticket, promoCode: 'GLOW5' });
  await post('/setAppointmentUseCredits', { reservationId: id, useCredits: true });
  const { paymentInfo, items } = await post('/createOrGetTicketForSelfCheckout', ticket);
  // Roots, a gloss for 20, a mask for 9; 5 off, 8 % tax on the mask, 15 tip. Her credits pay all but the tip.
  expect(items).toHaveLength(1);
  expect(paymentInfo.totals).toMatchObject({ subTotal: 125, discount: 101, taxTotal: 0.72, total: 15 });

  await post('/payTicketForSelfCheckout', {
    ...ticket,
    paymentProfileId: account.paymentMethods[0]!.paymentProfileId,
  });
  const paid = await get(`/getAppointmentById?appointmentId=${id}`);
  expect(paid.appointment.status).toBe('CHARGED');
  expect(paid.paymentDetails.totals).toMatchObject({ total: 15, credits: 24.72 });
  expect((await post('/payTicketForSelfCheckout', ticket)).err.code).toBe('TICKET_CLOSED');
});

it('moves no visit that is over to another time', async () => {
  const { account, get, post } = as('pro');
  const charged = account.salonFile.visits.find(({ end }) => end === 'CHARGED')!;
  const booking = { locationId: 11, serviceId: 101, date: 20270310 };
  const [day] = (await get('/getBookingDaysInfo?trsId=11&startCalDate=20270310&endCalDate=20270310'))
    .bookingDaysInfo;
  const answer = await post('/bookAppointment', {
    ...booking,
    timeSlot: day.timeSlots[0],
    appointmentId: charged.id,
  });
  expect(answer.err?.code).toBe('TOO_LATE');
  expect(charged.end).toBe('CHARGED');
});

it.each([
  ['/getAppointmentById?appointmentId=x', 404],
  ['/getBookingDaysInfo?trsId=11&startCalDate=x&endCalDate=20270303', 400],
  ['/getAvailabilityForLocation?locationId=11&date=20270399', 400],
])('refuses %s', async (path, status) => {
  const response = await backend.request(`/api${path}`, { headers: { 'x-world': 'visits' } });
  expect(response.status).toBe(status);
});
