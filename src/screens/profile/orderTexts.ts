import type { DateInput } from '@/text/dates';
import { formatDate } from '@/text/dates';
import { strings } from '@/text/strings';

/** "PLACED MARCH 5, 2024" */
export const placedText = (date: DateInput) =>
  `${strings.ORDER_HISTORY.placed} ${formatDate(date, 'SUBSCRIPTION_DATE_FORMAT')}`.toUpperCase();

/** The back end writes "ready_for_pickup". */
export const statusText = (status = '') => status.replaceAll('_', ' ');
