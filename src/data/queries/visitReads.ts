import { operations } from '@/data/api/operations';

const { appointment, booking, dashboard, salon } = operations;

/** What is stale once a visit was booked, moved, called off or paid. */
export const VISIT_READS = [
  booking.getBookingDaysInfo,
  appointment.getAppointmentsByLocationToday,
  appointment.getEnrichedAppointmentById,
  appointment.getSimpleAppointmentById,
  dashboard.getDashboardSections,
  dashboard.getTRSDashboardSections,
  salon.getTRSAvailableServicePackages,
];
