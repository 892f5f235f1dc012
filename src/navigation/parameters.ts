import type { StackScreenProps } from '@react-navigation/stack';

import type { RecommendedProduct } from '@/data/api/operations/appointment';
import type { CustomerAddress } from '@/data/records/address';
import type { SelectedTimes } from '@/data/records/booking';
import type { PaymentProfileRecord } from '@/data/records/payment';
import type { FlowAnswer } from '@/data/records/quizFlow';
import type { Tressary } from '@/data/records/salon';
import type { TryHairColorProduct } from '@/data/records/tryOn';
import type { FreeProduct } from '@/data/requests/shop';

import type { RouteName } from './routeTree';
import type * as routes from './routes';

/**
 * What each route takes; one that isn't listed takes nothing. What of it a link may give, and so what outlives a
 * browser's reload, stands in `links/linkParameters.ts`.
 */
export interface RouteParameters {
  [routes.DASHBOARD_SCREEN]: { locationId?: Id; earlyVCToast?: Flag; lateVCToast?: Flag };
  [routes.ANNOUNCEMENT_DETAILS_SCREEN]: {
    /** The description is HTML. */
    details: { title: string; description: string; ctaLabel?: string; ctaUrl?: string; mediaId?: Id };
  };
  [routes.SURVEY_SCREEN]: { surveyURL: string };
  [routes.VISIT_US_SCREEN]: {
    liveActivityEvent?: string;
    appointmentId?: Id;
    fromLiveActivity?: string;
  };
  [routes.SHOP_SCREEN]: { purchaseMade?: boolean };

  [routes.APPOINTMENT_DETAILS_SCREEN]: {
    appointmentId?: Id;
    fromDeepLink?: string;
    fromLiveActivity?: string;
    liveActivityEvent?: string;
  };
  [routes.TRS_LOCATIONS_SCREEN]: { trs?: Pick<Tressary, 'id'> };
  [routes.FULL_SIZE_BACKIE_SCREEN]: { title: string; url: string };
  [routes.CANCEL_APPOINTMENT_SCREEN]: { appointmentId: number; isSheerflare?: boolean };
  [routes.PRODUCT_DETAIL_SCREEN]: { recommendation: RecommendedProduct; appointmentId?: number };
  [routes.SET_SERVICE_TIP_SCREEN]: { selectedTip: number; onAmountSelect?: (tip: number) => void };
  [routes.THANK_YOU_SCREEN]: { appointmentId: number };
  [routes.PODCAST_WEBVIEW_SCREEN]: { podcastUrl: string };
  [routes.SELF_CHECKOUT_SCREEN]: { appointmentId?: Id; liveActivityEvent?: string };

  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: { category: string };
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: { productType?: string } & ForSubscription;
  [routes.PDP_SCREEN]: {
    code?: string;
    key?: string;
    /** Of a gift, to choose among. */
    variants?: FreeProduct['variations'];
    fromRecommendations?: boolean;
  } & ForSubscription;
  [routes.PRODUCT_REVIEW_WEBVIEW]: { productCode: string };
  [routes.CROSS_SELL_SCREEN]: { productId: Id; productName?: string };
  [routes.PURCHASE_PANEL_SCREEN]: {
    code: string;
    isBuyNow?: boolean;
    /** The auto-delivery from which she came to the product. */
    subscriptionId?: Id;
  };
  [routes.PVPLUS_INTERSTITIAL_SCREEN]: {
    ppScreenParams?: RouteParameters[typeof routes.PURCHASE_PANEL_SCREEN];
    xsellParams?: RouteParameters[typeof routes.CROSS_SELL_SCREEN];
  };
  [routes.SHOPPING_BAG_SCREEN]: { urlKey?: string; urlkey?: string };
  [routes.BOPIS_SCREEN]: { fromShoppingBag?: boolean };
  [routes.CHECKOUT_WEBVIEW_SCREEN]: { type?: string };

  [routes.QUIZ_SCREEN]: { quizKey: string; withModal?: boolean; message?: string };
  [routes.QUESTION_SCREEN]: { questionKey: string };
  [routes.ENLARGE_PHOTO_SCREEN]: { answer: FlowAnswer; onSetAnswer?: (answer: FlowAnswer) => void };

  [routes.SUBSCRIPTION_SCREEN]: {
    subscriptionId?: Id | null;
    subscriptionCode?: string;
    goBackScreen?: RouteName;
    fromDeepLink?: string;
    /** News to tell once; the screen then clears them. */
    upgraded?: boolean;
    showItemAddedToast?: boolean;
  };
  [routes.CHANGE_FREQUENCY_SCREEN]: {
    /** In weeks. */
    frequency: Id;
    frequencies: string[];
    /** Gets the chosen one and leads back. */
    onFrequencySelected?: (frequency: string) => void;
  };
  [routes.CANCEL_PRODUCT_SUBSCRIPTION_SCREEN]: { subscriptionId: Id };
  [routes.POSTPONE_SHIPMENT_SCREEN]: { subscriptionId: Id; originalDate: string };
  [routes.POSTPONE_SHIPMENT_CONFIRMATION_SCREEN]: { selectedDate: Date | string };
  [routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN]: { membershipType?: string; fullUrl?: string };
  [routes.PLENIVO_FOUNDERS_LANDING_SCREEN]: { location: string };
  [routes.PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN]: { intent?: string; fromGetStarted?: boolean };

  [routes.ORDER_DETAILS_SCREEN]: { orderId: Id; canCancelOrder?: boolean };
  [routes.PAYMENT_METHODS_SCREEN]: PaymentChoice;
  [routes.PAYMENT_METHOD_DETAIL]: { paymentProfileId: Id };
  [routes.ADDRESSES_SCREEN]: {
    editing?: boolean;
    addressId?: Id;
    /** Gets the chosen one and leads back. */
    onAddressSelected?: (address: CustomerAddress) => void;
  };
  [routes.ADD_ADDRESS_SCREEN]: { editAddress?: CustomerAddress };
  [routes.REFERRAL_SCREEN]: { purchaseFlow?: boolean };

  [routes.AUTHENTICATION_SCREEN]: { isSignUpSelected?: boolean };
  [routes.LOGIN_WITH_LINK_SCREEN]: { magicCode?: string };

  BookingFlow: {
    currentStep?: string;
    fromBackies?: boolean;
    reschedule?: boolean;
    bookAgainReservationId?: Id;
    liveActivityEvent?: string;
  };
  /** What it isn't told, it takes from the booking that is being made. */
  AppointmentCalendar: {
    trsId?: Id | null;
    serviceId?: Id | null;
    selectedDay?: Date;
    onDaySelected?: (day: Date) => void;
  };
  JoinWaitListConfirmation: { selectedTimes: SelectedTimes; notes?: string };
  ScheduleNextAppointmentScreen: {
    originalReservation?: { id: number; date: Date };
    trs?: { id: string; name: string; imageUrl: string; phone: string };
    service?: { id: string; name: string };
  };
  PlenivoProPlusPurchase: { selectedLocation?: Tressary };
  PaymentMethods: PaymentChoice;
  AppointmentConfirmation: { navigationHeaderDoneButtonTapped?: boolean };
  TrackOrderWebViewScreen: { trackingUrl: string };
  TryHairColorScreen: {
    originalProductCode?: string;
    /** Gets the chosen shade. The try-on closes itself. */
    onHairColorSelect?: (shade: TryHairColorProduct) => void;
  };
}

export type Id = number | string;
/** A link sets it with any text. */
type Flag = boolean | string;
/** A product is looked at to change the colour of a subscription. */
export interface ForSubscription {
  subscriptionId?: Id;
  currentProductId?: Id;
  currentProductName?: string;
  fromMemberShipTab?: boolean;
}
interface PaymentChoice {
  selectedPaymentId?: Id | null;
  /** Gets the chosen one and leads back. */
  onPaymentProfileSelected?: (profile: PaymentProfileRecord) => void;
  /** Asks for a new method at once, and leaves when that is over. */
  fromBookingFlow?: boolean;
}

export type ParametersOf<Name extends RouteName> = Name extends keyof RouteParameters
  ? RouteParameters[Name]
  : undefined;

type ScreenParameters = {
  [Name in RouteName]: object extends ParametersOf<Name>
    ? ParametersOf<Name> | undefined
    : ParametersOf<Name>;
};

/** Properties of the screen behind a route. */
export type ScreenProps<Name extends RouteName> = StackScreenProps<ScreenParameters, Name>;
