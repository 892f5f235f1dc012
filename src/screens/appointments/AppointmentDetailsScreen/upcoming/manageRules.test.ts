import { manageRules } from './manageRules';

const ALL = { isRescheduleServiceEnabled: true, isEditServiceEnabled: true, isCancelServiceEnabled: true };
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

it.each([
  { hours: 25.1, isSheerflare: false, mayEdit: true, isLate: false },
  { hours: 24.5, isSheerflare: false, mayEdit: false, isLate: false },
  { hours: 23.9, isSheerflare: false, mayEdit: false, isLate: true },
  { hours: 49.1, isSheerflare: true, mayEdit: true, isLate: false },
  { hours: 48.5, isSheerflare: true, mayEdit: false, isLate: false },
  { hours: 30, isSheerflare: true, mayEdit: false, isLate: true },
  { hours: -30, isSheerflare: false, mayEdit: true, isLate: false },
])('$hours hours ahead, highlights $isSheerflare', ({ hours, isSheerflare, mayEdit, isLate }) => {
  expect(manageRules({ startsAt: inHours(hours), service: { isSheerflare } }, ALL)).toEqual({
    choices: mayEdit ? ['reschedule', 'edit', 'cancelAppointment'] : ['reschedule', 'cancelAppointment'],
    isLate,
  });
});

it('offers only what is switched on', () => {
  const { choices } = manageRules({ startsAt: inHours(72) }, { isCancelServiceEnabled: true });
  expect(choices).toEqual(['cancelAppointment']);
});
