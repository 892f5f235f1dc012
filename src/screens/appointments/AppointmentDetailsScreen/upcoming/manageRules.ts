import { differenceInHours } from 'date-fns';

import { readDate } from '@/text/dates';

export type ManageChoice = 'reschedule' | 'edit' | 'cancelAppointment';

interface Flags {
  isRescheduleServiceEnabled?: boolean;
  isEditServiceEnabled?: boolean;
  isCancelServiceEnabled?: boolean;
}

/** A change costs a fee within so many hours of the start. */
export const lateWindowHours = (isSheerflare = false) => (isSheerflare ? 48 : 24);

export const canManage = (flags: Flags) =>
  Boolean(flags.isRescheduleServiceEnabled || flags.isEditServiceEnabled || flags.isCancelServiceEnabled);

/** What can be done with an appointment now, and whether moving it is late. */
export function manageRules(
  { startsAt, service }: { startsAt: string; service?: { isSheerflare?: boolean } },
  flags: Flags,
) {
  const hoursToStart = Math.abs(differenceInHours(readDate(startsAt), new Date()));
  const window = lateWindowHours(service?.isSheerflare);
  const choices: ManageChoice[] = [];
  if (flags.isRescheduleServiceEnabled) choices.push('reschedule');
  if (flags.isEditServiceEnabled && hoursToStart > window) choices.push('edit');
  if (flags.isCancelServiceEnabled) choices.push('cancelAppointment');
  return { choices, isLate: hoursToStart < window };
}
