const inCheckout = 'Select this option in checkout';

/** Texts of the home tab. */
export const home = {
  DASHBOARD: {
    loading: 'Loading your homescreen',
    paymentNeedsAttention: 'One or more of your recurring payments is using an invalid payment method.',
    paymentNeedsAttentionActionLabel: 'TAP HERE TO RESOLVE',
  },
  DASHBOARD_WELCOME_HEADER: {
    hello: 'Hi, {0}',
    welcome: 'Welcome',
    back: 'back',
    welcomeGuest: 'Welcome,',
    backGuest: 'Beautiful!',
    selectStore: 'Select a store',
  },
  REFER_A_FRIEND_BUTTON: { text: 'Get $15' },
  LOYALTY_CARD: {
    title: 'Earn ${0} for Every ${1} You Spend',
    of: ' of ',
    untilNext: 'to go until your next reward',
    bookServices: 'BOOK SERVICES →',
    shopProducts: 'SHOP PRODUCTS →',
  },
  MEMBERSHIP_BANNER: {
    premierTitle: 'PREMIER MEMBER',
    plusTitle: 'PLUS MEMBER',
    proPlusTitle: 'PRO+ MEMBER',
    proTitle: 'PRO MEMBER',
    colorPlus: 'COLOR+ MEMBER',
    seeDashboardBtn: 'SEE DASHBOARD',
  },
  REWARDS_BALANCE_MODAL: {
    title: 'Apply your rewards balance (${0}) to your next shipment?',
    description:
      'You are about to apply your Rewards balance to your next subscription shipment. We will use your balance to cover as much of the shipment as possible.',
    confirmBtn: 'Confirm',
    cancelBtn: 'Nevermind',
    APPLY_REWARDS_SUCCESS: {
      title: 'Successfully Applied!',
      description: 'Your Credits will be applied to your next shipment on {0}',
      confirmBtn: 'Got it',
      linkBtn: {
        underline: 'Click here',
        regular: ' to automatically apply your account balance to all future renewals',
      },
    },
  },
  UPCOMING_APPOINTMENT: {
    serviceLabel: 'service',
    button: 'View Details',
    buttonA11y: 'Navigates to the appointment details screen',
    smsCTA: 'NEED HELP? TEXT US',
    smsA11y: 'Send a text to the Tressary',
    smsBody: 'Hi {0}, this is {1} and I am scheduled for a {2} on {3}.',
    dateAndTime: 'Date and Time',
    location: 'Location',
    getDirectionsBtn: 'Get Directions',
    bookBtn: 'Book at this Location',
  },
  UPCOMING_SHIPMENTS_SECTION: { title: 'Upcoming Shipments', list: 'Upcoming Shipments - Shipments List' },
  UPCOMING_SHIPMENT_VIEW: {
    frequencyLabel: 'Every {0} weeks',
    oneTimeLabel: 'One Time Order',
    orderNo: 'Order #{0}',
    orderDetailsBtn: 'ORDER DETAILS',
    manageBtn: 'MANAGE',
    estimatedArrival: 'Estimated Arrival {0}',
    trackOrder: 'Track order',
  },
  TRS_REVIEW_BOTTOM_SHEET: {
    title: 'Welcome back! How did your recent {0} service go?',
    love: 'I Loved It!',
    notLove: 'I Didn’t Love It',
    lovedItTitle: 'Help Us Spread the Love',
    lovedItSubtitle: 'Would you like to share what you enjoyed about your Tressary experience?',
    hatedItTitle: 'Help Us Improve',
    hatedItSubtitle:
      'If you have any feedback about your experience, please share it with our team in efforts to improve the quality of our service.',
    feedbackPlaceholder: 'Type your review (Optional)',
  },
  DASHBOARD_SURVEY_REQUEST: { thankYou: 'Thank you for taking our survey!' },
  VIDEO_CONSULTATION_SCREEN: {
    earlyVCToast:
      "You're early... Please tap the join link in the email starting 10 mins before the scheduled start time",
    lateVCToast: 'Your appointment time has ended',
  },
  QUIZ_SECTION_VIEW: {
    title: 'Start by taking a short quiz',
    subtitle: 'Find your perfect shade by answering a few questions about your hair.',
    goToQuizButton: 'Find your perfect shade',
  },
  LOGIN_SECTION_VIEW: {
    title: 'Already have an account?',
    subtitle: "Log in if you are already a member, or create one if it's your first time.",
    loginButton: 'LOG IN',
    signUpButton: 'CREATE ACCOUNT',
  },
  VIRTUAL_TRY_ON_VIEW: {
    title: 'Virtual Try-On',
    subtitle: 'Test and compare shades with our Virtual Try-On tool',
    goToTryOnButton: 'Go to virtual try-on',
  },
  DASHBOARD_READY_FOR_REFRESH_SECTION: {
    title: 'Ready for a Refresh?',
    subtitle: 'Your last service was {0}',
    weekAgo: '{0} week ago',
    weeksAgo: '{0} weeks ago',
    ctaButton: 'See all services',
    servicesTitle: 'Select a service',
    serviceTile: {
      subtitle: '{0} MIN | ${1}',
      subtitleWithVariant: '{0} option',
      subtitleWithVariants: '{0} options',
    },
  },
  DASHBOARD_YOUR_COLOR_YOUR_WAY_SECTION: {
    title: 'Your Color, Your Way',
    subtitle: 'Book an appointment, pick up products, or get your color delivered to your door',
    bookingOption: { title: 'Book at your Tressary', subtitle: 'Check available appointments this week' },
    bopisOption: { title: 'Buy Online, Pickup in Store', subtitle: inCheckout },
    doorDashOption: { title: 'Same-Day Delivery', subtitle: inCheckout },
  },
  DASHBOARD_XSELL_SECTION: { title: 'Products You Might Like', subtitle: 'Based on your hair profile' },
  DASHBOARD_HELP_SECTION: {
    title: 'Questions About Your Color?',
    subtitle: 'Our professional colorists are here to help.',
    chatTitle: 'Chat with a colorist',
  },
  DASHBOARD_TRSS_NEAR_ME: {
    title: 'Tressarys Near You',
    subtitle: 'Find the closest Tressary, no matter where you are.',
    bookNowButton: 'Book now',
  },
  DASHBOARD_HOW_TO_SECTION: {
    title: "Hair Color How-to's",
    subtitle: 'Step-by-step tutorials for perfect results',
  },
  DASHBOARD_SHOP_BUNDLES_SECTION: {
    title: 'Shop Bundles',
    subtitle: 'The essentials for gorgeous, lasting color',
  },
  DASHBOARD_MUST_HAVES_SECTION: { title: 'Your Must-Haves', subtitle: 'Based on your recent order history' },
};
