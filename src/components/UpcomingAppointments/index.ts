export { SalonOptionsSheet } from './SalonOptionsSheet';
export { UpcomingAppointmentsCarousel } from './UpcomingAppointmentsCarousel';
