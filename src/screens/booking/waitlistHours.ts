/*
 * Defines which hours the waitlist offers, which choices are valid, and how hours are written when
 * sent. The form works with plain numbers from `HOURS` and checks them by `waitlistConstraints`.
 * `selectedTimesOf` turns them into short texts on submit, and `labelOfHour` finds the picker's
 * label for such a text again.
 */
import type { SelectedTimes } from '@/data/records/booking';
import { formatDate } from '@/text/dates';
import type { Constraints, FieldConstraints } from '@/text/validation';

/** Hours count from midnight. */
export interface WaitlistValues {
  /**
   * Either true or empty, since the constraints ask only for its presence.
   */
  availableAnytime?: true | null;
  morningFrom?: number | null;
  morningTo?: number | null;
  afternoonFrom?: number | null;
  afternoonTo?: number | null;
  /** Absent until something is typed. */
  notes?: string;
}

const NOON = 12;

/** "07:00 AM" */
const hourLabel = (hour: number) => formatDate(new Date(2000, 0, 1, hour), 'TIME_FORMAT_UPPER');

/**
 * Both ends are included: 7 to 11 gives 11 - 7 + 1 = 5 hours.
 */
const hoursBetween = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    value: first + index,
    label: hourLabel(first + index),
  }));

/**
 * Noon opens the afternoon, and no hour is in both lists, so a text like "12pm" matches one entry
 * at most.
 */
export const HOURS = { morning: hoursBetween(7, 11), afternoon: hoursBetween(NOON, 19) };

/** "7am", "12pm" */
const hourText = (hour: number) => `${hour > NOON ? hour - NOON : hour}${hour < NOON ? 'am' : 'pm'}`;

/** The label of an hour that was sent. */
export const labelOfHour = (text: string) =>
  [...HOURS.morning, ...HOURS.afternoon].find(({ value }) => hourText(value) === text.toLowerCase())?.label ??
  text;

/**
 * 9 and 11 become "9am" and "11am"; a range with one end gives undefined. The plain truth test
 * would drop hour 0, which `HOURS` does not offer.
 */
const rangeOf = (from?: number | null, to?: number | null): SelectedTimes['am'] =>
  from && to ? [hourText(from), hourText(to)] : undefined;

/**
 * Any time wins: hours that are set beside it are not sent.
 */
export function selectedTimesOf(values: WaitlistValues): SelectedTimes {
  if (values.availableAnytime) return { allTimes: true };
  return {
    am: rangeOf(values.morningFrom, values.morningTo),
    pm: rangeOf(values.afternoonFrom, values.afternoonTo),
  };
}

/**
 * Makes a field required depending on others: once `morningTo` is set, `morningFrom` must be too.
 */
const requiredWhen = (
  constraints: FieldConstraints,
  ...fields: (keyof WaitlistValues)[]
): FieldConstraints => ({
  conditionalConstraints: {
    dependencies: fields.map((attribute) => ({ attribute, constraints })),
    constraints: { presence: true },
  },
});

/** A range needs both its ends, and without any range the customer has to be free all day. */
export const waitlistConstraints: Constraints<WaitlistValues> = {
  morningFrom: requiredWhen({ presence: true }, 'morningTo'),
  morningTo: requiredWhen({ presence: true }, 'morningFrom'),
  afternoonFrom: requiredWhen({ presence: true }, 'afternoonTo'),
  afternoonTo: requiredWhen({ presence: true }, 'afternoonFrom'),
  availableAnytime: requiredWhen(
    { noPresence: true },
    'morningFrom',
    'morningTo',
    'afternoonFrom',
    'afternoonTo',
  ),
};
