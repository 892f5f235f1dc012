/*
 * Lists the booking screens by route name for the navigation. Each entry is a function that
 * returns the component.
 */
import type { ScreenTable } from '@/navigation/screenTable';

import { AppointmentCalendarScreen } from './AppointmentCalendarScreen/AppointmentCalendarScreen';
import { AppointmentConfirmationScreen } from './AppointmentConfirmationScreen/AppointmentConfirmationScreen';
import { BookingFlowScreen } from './BookingFlowScreen/BookingFlowScreen';
import { JoinWaitListConfirmationScreen } from './JoinWaitListConfirmationScreen/JoinWaitListConfirmationScreen';
import { JoinWaitlistScreen } from './JoinWaitlistScreen/JoinWaitlistScreen';
import { ScheduleNextAppointmentScreen } from './ScheduleNextAppointmentScreen/ScheduleNextAppointmentScreen';

/**
 * `satisfies` checks the table against `ScreenTable` and still keeps the exact route names in its
 * type.
 */
export const bookingScreens = {
  BookingFlow: () => BookingFlowScreen,
  AppointmentCalendar: () => AppointmentCalendarScreen,
  AppointmentConfirmation: () => AppointmentConfirmationScreen,
  // The route is spelled with a capital L, unlike the component. Navigation calls need the route's
  // spelling.
  JoinWaitList: () => JoinWaitlistScreen,
  JoinWaitListConfirmation: () => JoinWaitListConfirmationScreen,
  ScheduleNextAppointmentScreen: () => ScheduleNextAppointmentScreen,
} satisfies ScreenTable;
