import { formatDate, type DateInput } from '@/text/dates';
import { strings } from '@/text/strings';

const NO_BREAK_SPACE = '\u00a0';

/** A duration: "1 hr 30 min", "2 hrs". */
export function formatAppointmentTime(duration: number | string | null | undefined) {
  const total = Number(duration);
  const hours = Math.trunc(total / 60);
  const minutes = total % 60;
  const parts = [hours && `${hours} hr${hours > 1 ? 's' : ''}`, minutes && `${minutes} min`].filter(Boolean);
  return parts.length ? parts.join(NO_BREAK_SPACE) : null;
}

/** The rows of an appointment's date and time: one with weekday and day, or two with the time below. */
function dateRows(time: string | null | undefined, date: DateInput, oneRow?: boolean): [string, string?] {
  const weekday = formatDate(date, 'FULL_DAY_FORMAT');
  const day = formatDate(date, 'MONTH_FULL_DAY_FORMAT');
  if (oneRow) return [`${weekday}, \n${day}`];
  return time ? [formatDate(date, 'APPOINTMENT_DETAILS_FORMAT'), time] : [weekday, day];
}

export function formatTimeSection(...section: Parameters<typeof dateRows>) {
  const [firstTimeRow, secondTimeRow] = dateRows(...section);
  return { firstTimeRow, secondTimeRow };
}

export function formatDaySection(...section: Parameters<typeof dateRows>) {
  const [firstDayRow, secondTimeRow] = dateRows(...section);
  return { firstDayRow, secondTimeRow };
}

/** Highlights take long, so their rules for cancelling are stricter. */
export const cancellationPolicy = (service?: { isSheerflare?: boolean } | null) =>
  strings.APPOINTMENT_WARNING[service?.isSheerflare ? 'highlightsClarification' : 'appointmentClarification'];
