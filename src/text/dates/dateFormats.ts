import { format, isValid } from 'date-fns';

import { readDate, type DateInput } from './readDate';

/** Every form in which the app shows or sends a date. The examples are Friday 7 March 2025, 09:05. */
export const dateFormats = {
  DAY_OF_WEEK_FORMAT: 'EEE', // Fri
  FULL_DAY_OF_WEEK_FORMAT: 'EEEE', // Friday
  DAY_OF_MONTH_FORMAT: 'dd', // 07
  DAY_OF_MONTH_NUMBER_FORMAT: 'd', // 7
  DAY_OF_MONTH_ORDINAL_FORMAT: 'do', // 7th
  MONTH_FORMAT: 'MMM', // Mar
  YEAR_FORMAT: 'yyyy', // 2025

  CALENDAR_DAY_FORMAT: 'yyyy-MM-dd', // 2025-03-07
  STANDARD_DATE_FORMAT: 'yyyyMMdd', // 20250307
  CALENDAR_MONTH_FORMAT: 'MMMM yyyy', // March 2025

  CALENDAR_DISPLAY_FORMAT: 'EEEE, MMM dd', // Friday, Mar 07
  APPOINTMENT_DETAILS_FORMAT: 'EEE, MMM dd', // Fri, Mar 07
  FULL_DATE_ACCESSIBILITY: 'EEEE dd MMMM yyyy', // Friday 07 March 2025
  APPOINTMENT_DATE_FORMAT: 'MMMM d, yyyy', // March 7, 2025
  SUBSCRIPTION_DATE_FORMAT: 'MMMM d, yyyy', // March 7, 2025
  MEMBERSHIP_SHIPMENT_FORMAT: 'MMMM do', // March 7th
  REVIEW_DATE_FORMAT: 'MMM d, yyyy', // Mar 7, 2025
  FULL_DAY_FORMAT: 'EEEE', // Friday
  MONTH_DAY_YEAR_NUMBER_FORMAT: 'MM/dd/yy', // 03/07/25
  MONTH_DAY_FULLYEAR_NUMBER_FORMAT: 'MM/dd/yyyy', // 03/07/2025
  MONTH_DAY_NUMBER_FORMAT: 'M/d', // 3/7
  DAY_MONTH_FORMAT: 'd MMM', // 7 Mar
  SEE_MY_COLOR_DATE_FORMAT: 'M/d/yyyy', // 3/7/2025
  STAT_DATE_FORMAT: 'MMM yyyy', // Mar 2025
  NEXT_BILLING_DATE_FORMAT: 'MMM d, yyyy', // Mar 7, 2025
  CONFIRM_APPOINTMENT_DATE: 'EEE, MMM d', // Fri, Mar 7
  NEXT_DATE_FORMAT: 'd MMM', // 7 Mar
  MONTH_DAY_FORMAT: 'MMM d', // Mar 7
  MONTH_FULL_DAY_FORMAT: 'MMM dd', // Mar 07
  MONTH_DAY_ORDINAL_FORMAT: 'MMM do', // Mar 7th
  FULL_MONTH_DAY_FORMAT: 'MMMM dd', // March 07
  MEMBERSHIP_BILLING_FORMAT: 'MMM dd, yyyy', // Mar 07, 2025
  NEXT_AVAILABLE_DAY_FORMAT: 'EEE, MMM, d', // Fri, Mar, 7
  SCHEDULED_DAY_FORMAT: 'EEE, MMM dd, yyyy', // Fri, Mar 07, 2025
  SERVICE_DATE_FORMAT: 'EEEE, MMM do', // Friday, Mar 7th

  CONFIRM_VIDEO_CONSULTATION_APPOINTMENT_DATE: "EEEE MMM do 'at' h:mmaaa", // Friday Mar 7th at 9:05am
  TIME_FORMAT: 'hh:mm aaa', // 09:05 am
  TIME_FORMAT_UPPER: 'hh:mm a', // 09:05 AM
  TIME_FORMAT_W_ZERO: 'h:mm aaa', // 9:05 am
  TIME_FORMAT_W_ZERO_UPPER: 'h:mm a', // 9:05 AM
  HOUR_FORMAT: 'h a', // 9 AM
  COMPACT_HOUR_FORMAT: 'ha', // 9AM
} as const;

export type DateFormat = keyof typeof dateFormats;

/** The date in the device's time zone; nothing for a date that is missing or can't be read. */
export function formatDate(value: DateInput, name: DateFormat): string {
  const date = readDate(value);
  return isValid(date) ? format(date, dateFormats[name]) : '';
}
