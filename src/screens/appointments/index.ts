export { VisitReceipt } from './VisitReceipt';
export { useAppointmentRecord } from './useAppointmentRecord';
export { appointmentIdFrom, sameVisitAs } from './visitFacts';
