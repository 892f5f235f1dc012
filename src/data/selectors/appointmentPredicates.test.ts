/*
 * Checks that a status and flow state put an appointment in the expected one of three views or in
 * none, that only some flow states call for a refresh, and that a service's name is joined with
 * its add-ons. Each table row runs as a test of its own.
 */
import {
  getFullServiceName,
  isOnGoingAppointment,
  isOnGoingAppointmentFlow,
  isPastAppointment,
  isUpcomingAppointment,
} from './appointmentPredicates';

// An unfamiliar flow state still counts as ongoing while the status is OPEN, but an unfamiliar
// status, here IN_PROGRESS with an underscore, belongs to no view.
it.each([
  ['OPEN', 'UNSTARTED', 'upcoming'],
  ['OPEN', 'CHECKED-IN', 'ongoing'],
  ['OPEN', 'SOMETHING-NEW', 'ongoing'],
  ['SCHEDULED-BREAK', 'UNSTARTED', 'ongoing'],
  ['IN-PROGRESS', 'PROCESSING', 'ongoing'],
  ['COMPLETED', 'SERVICE-COMPLETE', 'ongoing'],
  ['CHARGED', 'SERVICE-COMPLETE', 'past'],
  ['CANCELLED', 'UNSTARTED', 'past'],
  ['NO-SHOW', 'UNSTARTED', 'past'],
  ['IN_PROGRESS', 'PROCESSING', ''],
])('%s with %s is %s', (status, flowState, expected) => {
  const views = {
    upcoming: isUpcomingAppointment(status, flowState),
    ongoing: isOnGoingAppointment(status, flowState),
    past: isPastAppointment(status),
  };
  // The names of all views that hold are joined, so an overlap would read "upcoming,ongoing" and
  // fail.
  const shown = Object.entries(views).filter(([, isShown]) => isShown);
  expect(shown.map(([name]) => name).join()).toBe(expected);
});

it.each([
  ['CHECKED-IN', true],
  ['TREATMENTS', false],
  ['PROCESSING', true],
  ['POST-PROCESSING', false],
])('refreshes in %s: %s', (flowState, expected) => {
  expect(isOnGoingAppointmentFlow(flowState)).toBe(expected);
});

it.each([
  [{ name: 'A' }, [{ name: 'B' }, { name: 'C' }], 'A + B + C'],
  [{ name: null, displayName: 'D' }, null, 'D'],
  [{ name: '', displayName: 'D' }, [], ''],
  [undefined, undefined, ''],
])('%j with %j is called "%s"', (service, addOns, expected) => {
  expect(getFullServiceName(service, addOns)).toBe(expected);
});
