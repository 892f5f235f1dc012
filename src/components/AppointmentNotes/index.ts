export * from './AppointmentNotesSection';
export * from './useAppointmentNotes';
export * from './NotesInput';
