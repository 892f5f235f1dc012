/** Names of routes and stacks. They leave the app as screen names of analytics, so their values never change. */
export const TAB_NAVIGATOR = 'TabNavigator';
export const MAIN_NORMAL_STACK = 'MainNormalStack';
export const AUTH_STACK = 'AuthStack';
export const CANCEL_APPOINTMENT_STACK = 'CancelAppointmentStack';
export const REVIEWS_STACK = 'ReviewsStack';
export const REVIEWS_INNER_STACK = 'ReviewsInnerStack';
export const AUTHENTICATION_SCREEN = 'AuthenticationScreen';
export const MAIN_AUTH_STACK = 'MainAuthStack';
export const FORGOT_PASSWORD_SCREEN = 'ForgotPasswordScreen';
export const ONE_TIME_AUTHENTICATION_SCREEN = 'ONE_TIME_AUTHENTICATION_SCREEN';
export const LOGIN_WITH_LINK_SCREEN = 'LoginWithLinkScreen';
export const CANCEL_APPOINTMENT_START_STACK = 'BookAppointmentSteps';
export const CANCEL_APPOINTMENT_SCREEN = 'CancelAppointmentScreen';
export const CANCEL_APPOINTMENT_CONFIRMATION_SCREEN = 'CancelAppointmentConfirmationScreen';
export const VISIT_US_SCREEN = 'VISIT_US_SCREEN';
export const APPOINTMENT_DETAILS_SCREEN = 'AppointmentDetailsScreen';
export const APPOINTMENT_DETAILS_STACK = 'AppointmentDetailsStack';
export const APPOINTMENT_DETAILS_START_STACK = 'AppointmentDetailsStartStack';
export const UPCOMING_APPOINTMENT_DETAILS_SCREEN = 'UpcomingAppointmentDetailsScreen';
export const PAST_APPOINTMENT_DETAILS_SCREEN = 'PastAppointmentDetailsScreen';
export const ONGOING_APPOINTMENT_DETAILS_SCREEN = 'OngoingAppointmentDetailsScreen';
export const THANK_YOU_SCREEN = 'ThankYouScreen';
export const ANNOUNCEMENT_DETAILS_SCREEN = 'AnnouncementDetailsScreen';
export const FULL_SIZE_BACKIE_SCREEN = 'FullSizeBackieScreen';
export const EXPLORE_TRESSARYS_SCREEN = 'ExploreTressaryScreen';
export const LOCATION_SPECIFIC_WEBVIEW = 'LocationSpecificWebview';
export const PODCAST_WEBVIEW_SCREEN = 'PodcastWebviewScreen';
export const APPOINTMENT_CONFIRMATION_SCREEN = 'AppointmentConfirmation';
export const APPOINTMENT_CALENDAR_SCREEN = 'AppointmentCalendarScreen';
export const PRODUCT_DETAIL_SCREEN = 'ProductDetailScreen';
export const PDP_STACK = 'PDPStack';
export const PDP_SCREEN = 'PDPScreen';
export const REVIEWS_SCREEN = 'ReviewsScreen';
export const FILTER_REVIEWS_SCREEN = 'FilterReviewsScreen';
export const CROSS_SELL_SCREEN = 'CrossSellScreen';
export const PROFILE_SCREEN = 'ProfileScreen';
export const MY_DETAILS_SCREEN = 'MyDetailsScreen';
export const ORDERS_SCREEN = 'OrderHistoryScreen';
export const ORDER_DETAILS_SCREEN = 'OrderDetailsScreen';
export const DELETE_ACCOUNT_SCREEN = 'DeleteAccountScreen';
export const DELETE_ACCOUNT_COMPLETION_SCREEN = 'DeleteAccountCompletionScreen';
export const REFERRAL_STACK = 'ReferralStack';
export const REFERRAL_SCREEN = 'ReferralScreen';
export const PAYMENT_METHODS_STACK = 'PaymentMethodsStack';
export const PAYMENT_METHODS_SCREEN = 'PaymentMethodsScreen';
export const PAYMENT_METHOD_DETAIL = 'PaymentMethodDetail';
export const CHECKOUT_STACK = 'CheckoutStack';
export const SELF_CHECKOUT_SCREEN = 'SelfCheckoutScreen';
export const SET_SERVICE_TIP_SCREEN = 'SetServiceTipScreen';
export const CHECKOUT_COMPLETE_SCREEN = 'CheckoutCompleteScreen';
export const SUBSCRIPTIONS_SCREEN = 'SubscriptionsScreen';
export const SUBSCRIPTION_SCREEN = 'SubscriptionScreen';
export const CANCEL_PRODUCT_SUBSCRIPTION_SCREEN = 'CancelProductSubscriptionScreen';
export const CANCEL_TRESSARY_SUBSCRIPTION_SCREEN = 'CancelTressarySubscriptionScreen';
export const CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN = 'CancelPlenivoProPlusSubscriptionScreen';
export const CANCEL_PVM_SUBSCRIPTION_SCREEN = 'CancelPVMSubscriptionScreen';
export const CANCEL_COLOR_PLUS_SUBSCRIPTION_SCREEN = 'CancelColorPlusSubscriptionScreen';
export const CHECKOUT_WEBVIEW_SCREEN = 'CheckoutWebviewScreen';
export const PLENIVO_PRO_PLUS_PURCHASE_SCREEN = 'PlenivoProPlusPurchaseScreen';
export const PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN = 'PlenivoProPlusExploreTressarysScreen';
export const PLENIVO_FOUNDERS_LANDING_SCREEN = 'PlenivoProPlusFounderLandingScreen';
export const PLENIVO_MEMBERSHIPS_LANDING_SCREEN = 'PlenivoMembershipsLandingScreen';
export const ADDRESSES_SCREEN = 'AddressesScreen';
export const ADD_ADDRESS_SCREEN = 'AddAddressScreen';
export const CHANGE_FREQUENCY_SCREEN = 'ChangeFrequencyScreen';
export const POSTPONE_SHIPMENT_STACK = 'PostponeShipmentStack';
export const POSTPONE_SHIPMENT_START_STACK = 'PostponeShipmentStartStack';
export const POSTPONE_SHIPMENT_SCREEN = 'PostponeShipmentScreen';
export const POSTPONE_SHIPMENT_CONFIRMATION_SCREEN = 'PostponeShipmentConfirmationScreen';
export const SHOP_STACK = 'ShopStack';
export const SHOP_SCREEN = 'ShopScreen';
export const PURCHASE_PANEL_SCREEN = 'PurchasePanelScreen';
export const SEE_ALL_PRODUCTS_CATEGORY_SCREEN = 'AllProductsCategoryScreen';
export const SEE_ALL_PRODUCTS_TYPE_SCREEN = 'AllProductsTypeScreen';
export const SHOPPING_BAG_SCREEN = 'ShoppingBagScreen';
export const GIFTCARD_WEBVIEW_SCREEN = 'GiftCardWebviewScreen';
export const TRS_PACKAGES_WEBVIEW_SCREEN = 'TRSPackagesWebviewScreen';
export const NOTIFICATIONS_SCREEN = 'NotificationsScreen';
export const SHOP_GLINTLY_WEBVIEW_SCREEN = 'ShopGlintlyWebviewScreen';
export const PLENIVO_COLOR_PLUS_WEBVIEW_SCREEN = 'PlenivoColorPlusWebviewScreen';
export const PVPLUS_INTERSTITIAL_SCREEN = 'PvPlusInterstialScreen';
export const PRODUCT_REVIEW_WEBVIEW = 'ProductReviewWebviewScreen';
export const DASHBOARD_SCREEN = 'DASHBOARD';
export const QUIZ_STACK = 'QuizStack';
export const QUIZ_SCREEN = 'QuizScreen';
export const QUIZ_START_STACK = 'QuizSteps';
export const ENLARGE_PHOTO_SCREEN = 'EnlargePhotoScreen';
export const QUESTION_SCREEN = 'QuestionScreen';
export const BOPIS_SCREEN = 'BOPISScreen';
export const TRS_LOCATIONS_SCREEN = 'TRSLocationsScreen';
export const CHROMELLES_SCREEN = 'ChromellesWebviewScreen';
export const SURVEY_SCREEN = 'SurveyWebviewScreen';
export const FREE_GIFT_SELECT_SCREEN = 'FreeGiftSelectScreen';

/** Names of screens as automation and analytics know them; not all of them are routes. */
export const ScreenIds = {
  BOOKING_FLOW: 'BookingFlow',
  DASHBOARD: 'DashboardScreen',
  VISIT_US: 'VisitUsScreen',
  TRS_LOCATIONS_SCREEN,
  SCHEDULE_NEXT_APPOINTMENT_SCREEN: 'ScheduleYourNextAppointmentScreen',
  NOTIFICATIONS_SCREEN,
  AppointmentCalendarScreen: APPOINTMENT_CALENDAR_SCREEN,
  TRY_HAIR_COLOR_SCREEN: 'TryHairColorScreen',
  ONBOARDING_SLIDES_SCREEN: 'OnboardingSlidesScreen',
  AUTHENTICATION_SCREEN,
} as const;
