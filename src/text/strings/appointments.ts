/** Texts of booking, appointments and salon visits. */
export const appointments = {
  TRESSARY_SCREEN: { happeningNowLabel: 'Happening now' },
  BOOK_APPOINTMENT: {
    distance: '{0} mi',
    confirmationTitle: 'Appointment confirmed',
    selfDryTitle: 'Self dry',
    selfDryDescription: 'Blow dry your own hair',
  },
};
