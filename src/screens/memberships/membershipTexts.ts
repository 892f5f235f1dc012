import type { DateInput } from '@/text/dates';
import { formatDay } from '@/text/dates';
import { strings } from '@/text/strings';

/** Fills a date into a text. Without one, the sentence that would hold it is left out. */
export function withDate(template: string, date: string) {
  if (date) return strings.formatString(template, date);
  const sentences = template.match(/.+?([.?!](?=\s|$)|$)/gs) ?? [];
  return sentences
    .filter((sentence) => !sentence.includes('{0}'))
    .join('')
    .trim();
}

/** What the resume box says of a pause, when both of its ends are known. */
export function pauseMessage(template: string | undefined, start: DateInput, end: DateInput) {
  const days = [start, end].map((day) => formatDay(day, 'MONTH_FULL_DAY_FORMAT'));
  if (days.includes('')) return '';
  return strings.formatString(template || strings.UNPAUSE_MEMBERSHIP_VIEW.message, ...days);
}
