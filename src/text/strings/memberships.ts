/** Buying, showing and changing a membership. */
export const memberships = {
  PLENIVO_PRO_PLUS_SUBSCRIPTION: {
    title: 'PLENIVO PRO+',
    evnTitle: 'PERENNIS',
    cancel: 'CONTINUE WITHOUT MEMBERSHIP',
    subsPeriod: 'Every 4 Weeks',
    PERKS: {
      ROOTS_SERVICE: { title: 'Perennis Services', description: 'At Any Tressary' },
      GLOSS_SERVICE: { title: "Can't make it in?", description: 'Take your color to go instead' },
      USE_EVERYWHERE: { title: 'Use Everywhere', description: 'Redeem at any Tressary location' },
      GIFTS: { title: 'Free Gift', description: 'On your Birthday' },
      SERVICES_DISCOUNT: { title: '20% off add on services', description: 'As an active member' },
      PRODUCTS_DISCOUNT: { title: '10% Off', description: 'All retail products' },
      CANCELATION: { title: 'Cancel anytime' },
    },
    CONTINUE: { title: 'CONTINUE WITH MEMBERSHIP', subtitle: '${0} per month' },
    UPGRADE: 'UPGRADE',
    MODAL: {
      title: 'YOUR PREFERRED TRESSARY IS OVER 100 MILES AWAY',
      text: 'Please confirm if you wish to continue.',
      CONTINUE: 'CONTINUE ANYWAYS',
      notNowAccessibilityLabel: 'Not now',
      notNowAccessibilityHint: 'Do not continue with plenivo pro plus membership purchase',
    },
  },
  TRESSARY_MEMBERSHIPS: { membershipsLandingTitle: 'Memberships', foundingMemberDiscount: '${0} off' },
  LOCATION: { title: 'MY PREFERRED LOCATION' },
  PVPLUS_INTERSTITIAL: {
    headerTitle: 'Plenivo Plus',
    title1: 'Plus It Up With',
    title2: 'PLENIVO Plus',
    subTitle1: 'for only ',
    subTitle2: ' per year',
    perkRowTitle: { 0: 'Features', 1: 'YOUR PLAN', 2: 'PLENIVO PLUS' },
    perkRowSubTitle: { 1: 'Free', 2: '${0}/year' },
    perkRows: {
      0: { title: 'Reward Yourself', desc: 'Earn rewards on every purchase' },
      1: { title: 'Save up to 15%', desc: 'Off Color' },
      2: { title: 'Free Shipping', desc: 'With every order' },
      3: { title: '10% off', desc: 'All products and color services at our Tressarys' },
      4: { title: 'One Roots Service ($70 value)', desc: 'At a Tressary or one free full-size product' },
      5: { title: 'Welcome Gift', desc: 'FREE Aquis Rapid Dry Hair Towel ($20 value)' },
      6: { title: 'Birthday Gift', desc: 'Get $10 to spend during your birthday month' },
    },
    included: 'Included',
    notIncluded: 'Not included',
    rewardText: '${0} Every\n${1} Spent',
    noRewardText: 'No reward',
    continueWithMembership: {
      title: 'CONTINUE WITH MEMBERSHIP',
      subTitle: '${0} per year',
      accessibilityLabel: 'Continue with membership',
      accessibilityHint: 'Proceed by adding membership to cart',
    },
    maybeLater: {
      title: 'MAYBE LATER',
      accessibilityLabel: 'Maybe later',
      accessibilityHint: 'Press to skip now',
    },
    successMsg: 'You have successfully added the Membership to the cart.',
  },

  TRESSARY_SUBSCRIPTION: {
    yourPerksTitle: 'YOUR PERKS',
    billingInfo: 'BILLING INFORMATION',
    creditBalance: 'REWARDS BALANCE',
    creditAllTime: 'LIFETIME REWARDS',
    totalSavings: 'TOTAL SAVINGS',
    noticeReactivated: 'Successfully reactivated membership. Your card will not be charged until {0}.',
  },
  PLENIVO_PRO_SUBSCRIPTION: {
    pending_cancelation: 'Pending Cancelation',
    last_payment_on: 'last payment on',
  },
  PVM_SUBSCRIPTION: {
    noticeReactivated:
      'Successfully reactivated membership. Your card will not be charged until your next billing date.',
    activeUntil: 'Perks + credits active until: {0}',
  },
  PVM_SUBSCRIPTION_VIEW: {
    freePerksTitle: 'Pick your free perk',
    freePerkModal: {
      freeRootsService: 'Book your free roots service',
      freeProduct: 'Choose your free product',
    },
  },
  ADDRESS_MODULE: { shippingInformation: 'SHIPPING INFORMATION', changeAddress: 'CHANGE ADDRESS' },
  CHANGE_COLOR_MODULE: { yourColor: 'YOUR COLOR' },
  PERKS_BOX: {
    title: '{0} Perks',
    perks: {
      roots: 'One Roots Service every 6 weeks',
      discount: '10% off all services + products',
      cancel: 'Cancel anytime after 3 payments',
    },
  },
  UPGRADE_CARD: {
    title: 'UPGRADE TO PLENIVO PRO+',
    message:
      'For an additional ${0} every 4 weeks, get your roots done as often as you like, plus even better Member perks:',
    pro: 'PRO',
    proPlus: 'PRO+',
    upgrades: {
      roots: 'Roots colored as often as you like',
      discounts: '20% of all services + 10% off all product',
      atHome: 'Color + gloss to go when you can’t come in monthly',
      cancel: 'Cancel anytime',
    },
    buttons: { switch: 'SWITCH TO PRO+', learnMore: 'LEARN MORE' },
  },
  MEMBERSHIP_UPGRADE_MODAL: {
    title: 'Welcome to\nPlenivo Pro+ Membership',
    bodyText: 'See your perks and book your next service right here.',
    getStarted: 'Get Started',
    notNowAccessibilityLabel: 'Not now',
    notNowAccessibilityHint: 'Do not upgrade membership',
    confirmAccessibilityLabel: 'Upgrade Membership',
    confirmAccessibilityHint: 'Upgrade Membership',
  },

  CHANGE_MEMBERSHIP: {
    title: 'Need your roots done less often?\nSwitch from Pro+ to Pro.',
    message: 'Color your roots less often and still keep some of your favorite perks with Plenivo Pro.',
    switchButton: { title: 'Switch to {0}', subtitleMonthly: '${0} monthly', subtitleYearly: '${0} yearly' },
    cancelButton: 'Cancel membership',
    disclaimer: 'By clicking "Switch to {0}", you are agreeing to the ',
    terms: 'Terms',
  },
  PLENIVO_PRO_PLUS_DOWNGRADE_TO_PRO: {
    title: 'Are you sure you want to\nswitch to Pro?',
    ctaTitle: 'switch to pro',
    termsDisclaimer: "By clicking 'Switch to pro', you are agreeing to the",
    terms: ' Terms',
  },
  CANCEL_MEMBERSHIP_DOWNGRADE_VIEW: {
    title: 'Valid until {0}',
    keepMyMembershipBtn: 'keep my current membership',
  },
  KEEP_CURRENT_MEMBERSHIP_MODAL: {
    title: 'WANT TO STAY A PRO+ MEMBER?',
    subtitle: 'Your payment and billing cycles will remain the same, and so will your perks.',
    keepMembershipBtn: 'STAY WITH PRO+',
    cancelBtn: 'CHANGE TO PRO',
  },
  PLENIVO_COLOR_PLUS_CONFIRMATION_VIEW: {
    title: 'WANT TO STAY A COLOR+ MEMBER?',
    subtitle: 'Your payment and billing cycles will remain the same, and so will your perks.',
    keepMembershipBtn: 'STAY WITH COLOR+ ',
    cancelBtn: 'CHANGE TO PLUS',
  },
  PAUSE_MEMBERSHIP: {
    title: 'PAUSE MEMBERSHIP',
    confirmPause: 'confirm pause',
    neverMind: 'never mind',
    optionsLabel: 'How long would you like to pause your membership?',
    cycles: '{0} weeks',
    topText:
      'Your membership will pause, effective {0}. You will have access to your member perks until then.',
    bottomText:
      'Your pause will end on {0} and your membership will resume automatically on that billing date. You can resume your membership at any time before that.',
    bulletPoints: [
      'You can pause your Plenivo Pro+ Membership one time per year for up to 2 months (8 weeks)',
      'You must pause before your next billing cycle or it will not go into effect until the following billing cycle',
      'While paused, you will not have access to member perks',
    ],
  },
  UNPAUSE_MEMBERSHIP_VIEW: {
    title: 'You’ve Paused Your Membership',
    message:
      'Your membership pause begins {0}. Your pause will end on {1} and your membership will resume automatically on that billing date. You will not have access to member perks or discounts until you resume your membership. ',
    resumeMembershipBtn: 'resume my membership',
    confirmationTitle: 'Resume membership',
    confirmationDescription:
      'By clicking resume membership below, your membership will resume effective today and you will be charged. You will be able to use your member perks immediately.',
    confirmationCTA: 'Resume membership',
    confirmationCancel: 'Never mind',
  },
};
