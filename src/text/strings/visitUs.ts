/** Texts of the Visit us tab. */
export const visitUs = {
  VISIT_US_SCREEN: {
    title: 'Tressary',
    subtitle: 'Get a free color consultation, book an appointment, or take your color to go.',
  },
  EXPLORE_TRS_CARD: {
    title: 'Explore our Tressarys',
    infoTitle: 'Let Us Color Your Hair',
    info: 'Book a service today and let our pro colorists take care of you – in half the time it takes at a typical salon, and for a fraction of the price.',
    bookAppointmentCTA: 'Book an appointment',
  },
  UPCOMING_APPOINTMENTS: { title: 'Your Appointments', cta: 'Book another appointment' },
  LAST_APPOINTMENT_CARD: {
    title: 'Your Last Appointment',
    subtitle: 'Did you like the results of your last appointment? Book again to refresh your color.',
    location: 'Location',
    service: 'Service',
    rebookAppointmentButton: 'RE-book this appointment',
    exploreTRSsButton: 'Explore other locations',
  },
  VISIT_US_MEMBERSHIP_SECTION: {
    pvProCardSubtitle: 'Get your roots done every 6 weeks at any of our Tressary locations nation-wide.',
    pvProPlusCardSubtitle:
      'Get your roots done as often as you need at any of our Tressary locations nation-wide.',
    plenivoPro: {
      badge: 'Plenivo Pro',
      title: "You're a PRO member",
      perksCardTitle: 'PLENIVO PRO MEMBERSHIP',
      ctaButton: 'Take me to my dashboard',
    },
    plenivoProPlus: {
      badge: 'Plenivo Pro+',
      title: "You're a PRO+ member",
      perksCardTitle: 'PLENIVO PRO+ MEMBERSHIP',
      ctaButton: 'Take me to my dashboard',
    },
    notAMemberPvPlusPro: {
      badge: 'Plenivo Pro+',
      title: 'Not a member yet?',
      perksCardTitle: 'KEEP YOUR COLOR LOOKING FRESH',
      ctaButton: 'Become a member',
    },
  },
  TRS_SERVICE_PACKAGE_CARD: {
    expirationDate: 'Expires in {0}',
    expiredAt: 'Expired in {0}',
    bookButton: 'Book',
    buyAgainBtn: 'Buy Again',
    total: 'total',
    remaining: 'remaining',
    used: 'used',
  },
  TRS_SERVICE_PACKAGE_CARD_COMPACT: {
    remainingHighlight: { singular: '{0} service', plural: '{0} services' },
    total: 'remaining out of {0}',
  },
};
