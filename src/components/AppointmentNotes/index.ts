export * from './AppointmentNotesSection';
export * from './useAppointmentNotes';
