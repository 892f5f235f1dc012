/** The first start, questions for permissions and the forced update. */
export const start = {
  ONBOARDING_SCREEN: {
    getStarted: 'GET STARTED',
    getStartedAccessibilityLabel: 'Get started',
    getStartedAccessibilityHint: 'Press to start the onboarding',
    signInButton: 'SIGN IN',
    signInAccessibilityLabel: 'Sign In',
    signInAccessibilityHint: 'Press sign in to go to sign in page',
    FIRST_SLIDE: { mainTitle: 'YOUR. BEST. \nHAIR COLOR. EVER.' },
    SECOND_SLIDE: {
      title: '#HAIRGOALS ACCOMPLISHED',
      message:
        'Welcome to the Velmora App. Easily manage orders and appointments, pay on the app, and get personalized product recommendations.',
    },
    THIRD_SLIDE: {
      title: 'BOOK A SERVICE TODAY',
      message: "Get gorgeous, lasting, high-quality hair color that doesn't damage your hair.*",
      subMessage: '*According to an independent clinical study',
    },
    FOURTH_SLIDE: {
      title: 'YOUR COLOR, DELIVERED',
      message:
        'Color at your convenience with your perfect shade, delivered to your door. Easy application— licensed colorists available to help.',
    },
  },
  OPT_MODAL: {
    continue: 'CONTINUE',
    continueAccessibilityLabel: 'Continue',
    continueAccessibilityHint: 'Continue to device permission request.',
  },
  CAMERA_PERMISSIONS_MODAL: {
    title: 'CAMERA PERMISSION',
    bodyText:
      'Our app uses the camera to support your video consultation with a Colorist or to try different shades on your hair.',
  },
  MICROPHONE_PERMISSIONS_MODAL: {
    title: 'MICROPHONE PERMISSION',
    bodyText: 'Our app uses the microphone during the video consultation so you can speak to your Colorist.',
  },
  GEOLOCATION_TRESSARY_PERMISSIONS_MODAL: {
    title: 'Find the perfect tressary',
    bodyText: 'Our app uses location services to point out Velmora Tressary options near you.',
  },
  GEOLOCATION_DELIVERY_PERMISSIONS_MODAL: {
    title: 'See all of your delivery options',
    bodyText: 'Our app uses location services to know the best way to deliver your perfect hair color.',
  },
  PUSH_NOTIFICATIONS_PERMISSIONS_MODAL: {
    title: "Don't want to miss a thing?",
    bodyText:
      'Opt into push notifications to stay up to date on your membership orders and tracking shipments.',
  },
  FILE_PERMISSIONS_MODAL: {
    title: 'MEDIA PERMISSION',
    bodyText: 'Our app uses the media file library to save the photo in your device',
  },
  CHAT_PANEL: {
    title: 'How can we help?',
    body: 'Our colorists answer your questions about shades, orders and appointments.',
    call: 'CALL {0}',
  },
  FORCE_UPDATE: {
    title: 'Please update your Velmora App',
    body: 'The installed version is no longer supported, please update to the latest version',
    button: 'Go to the store',
  },
};
