/** Texts of booking, appointments and salon visits. */
export const appointments = {
  TRESSARY_SCREEN: {
    appointmentDetailsButton: 'View details',
    appointmentDetailsHint: 'View the details of the appointment that you have booked',
    happeningNowLabel: 'Happening now',
    AUTO_RENEW_SECTION: {
      title: 'Rewards Balance: ${0}',
      subtitle: 'Always use my available balance when renewing my subscriptions.',
    },
  },
  BOOK_APPOINTMENT: {
    distance: '{0} mi',
    confirmationTitle: 'Appointment confirmed',
    selfDryTitle: 'Self dry',
    selfDryDescription: 'Blow dry your own hair',
    confirmHint: 'Confirms the appointment',
    next: 'next',
    viewAvailability: 'VIEW AVAILABILITY',
    dayFullyBooked: 'The date you have selected is fully booked.',
    tryAnotherLocation: 'Try another location or join the wait list',
    jumpNextDate: 'JUMP TO NEXT AVAILABLE TIME',
    runningLate: 'Running late? Need help? ',
    SMS: { body: 'Hi {0}, this is {1} and I am scheduled for a {2} on {3}.', textUs: 'TEXT US' },
    UPDATE_UNAVAILABLE:
      'If you want to cancel, reschedule or edit your appointment please contact the Tressary.',
    REVIEW_SCREEN: {
      title: 'Review appointment details.',
      serviceNameAccessibility: 'Service name section',
      dateTimeAccessibility: 'Date and time section',
      dateTimeLabel: 'Date + time',
      estimationTimeLabel: 'Estimated',
      callUs: 'CALL US {0}',
      appointmentNotesLabel: 'Appointment notes',
      appointmentNotesPlaceholder: 'Add notes for your stylist (optional)',
      confirmAppointmentButton: 'Book appointment',
      applyNotes: 'Apply Notes',
    },
  },
  RESCHEDULE_APPOINTMENT: {
    confirmHint: 'Goes to date and time selection screen',
    REVIEW_SCREEN: { confirmAppointmentButton: 'CONFIRM RESCHEDULING' },
  },
  TRESSARY_DETAIL_SCREEN: {
    locationTitle: 'LOCATION',
    locationAccessibilityHint: 'Location of your appointment',
    getDirections: 'GET DIRECTIONS',
  },
  APPOINTMENT_WARNING: {
    appointmentClarification:
      'Appointments canceled or rescheduled within 24 hours\' notice will be charged a $20 fee. "No shows" are charged 50% of the booked service price, with a $20 minimum fee.',
    highlightsClarification:
      "Highlights Appointments canceled or rescheduled within 48 hours' notice will be charged 50% of the booked service price.",
  },
  APPOINTMENT_DETAILS_SCREEN: {
    title: 'APPOINTMENT',
    confirmed: 'Appointment Confirmed',
    rebookAppointmentButton: 'Book again',
    rebookAppointmentHint: 'Rebooks another appointment',
    reschedule: 'Reschedule',
    edit: 'Edit Service',
    cancelAppointment: 'Cancel Appointment',
    manageAppointmentAccessibilityHint: 'Manage appointment menu is shown',
    noAgentApptError: 'This appointment does not have a colorist associated',
    bookNextAppointmentButton: 'Book another appointment',
    bookNextAppointmentCancelButton: 'No thanks',
    shadesUsedLabel: 'Shades used',
    updateNotesSaved: 'Your appointment notes have been saved',
  },
};
