/*
 * Holds the parameters with which screens are opened one after another, and names the customer for
 * whom the signed-in part runs. The walk looks up each route here and passes on what it finds, or
 * undefined for a route that has no entry. The type ties each entry to what its route declares.
 */
import type { ParametersOf, RouteParameters } from '../../src/navigation/parameters';
import type { RouteName } from '../../src/navigation/routeTree';

/**
 * The first half lets each route have an entry. The second makes the entry compulsory where the
 * route can't do without parameters: { id?: number } accepts an empty object and drops out, while
 * { id: number } stays, so a forgotten entry fails to compile.
 */
type Parameters = { [Name in RouteName]?: ParametersOf<Name> } & {
  [
    Name in keyof RouteParameters as object extends RouteParameters[Name] ? never : Name
  ]: RouteParameters[Name];
};

const PICTURE = 'http://localhost:8081/site/pictures/gray-hair.jpg';
/**
 * Shared by the visit screens below, so that they all open the same visit; the next one does so
 * for the subscription screens.
 */
const appointmentId = 100603;
const subscriptionId = 10060;

/** The demo customer who is shown: she has a visit, an order and a subscription. */
export const CUSTOMER = 'subscriber';

/** What the screens get that show nothing, or less, without. */
export const parameters: Parameters = {
  AnnouncementDetailsScreen: { details: { title: 'News', description: '<p>It is <b>here</b>.</p>' } },
  SurveyWebviewScreen: { surveyURL: 'https://www.velmora.example/survey' },
  AppointmentDetailsScreen: { appointmentId },
  FullSizeBackieScreen: { title: 'Before', url: PICTURE },
  CancelAppointmentScreen: { appointmentId },
  ProductDetailScreen: { recommendation: { id: 1, name: 'Mask', description: 'Softens', price: 30 } },
  SetServiceTipScreen: { selectedTip: 5 },
  ThankYouScreen: { appointmentId },
  PodcastWebviewScreen: { podcastUrl: 'https://www.velmora.example/podcast' },
  SelfCheckoutScreen: { appointmentId },
  AllProductsCategoryScreen: { category: 'Treatment' },
  AllProductsTypeScreen: { productType: 'hair_masks' },
  PDPScreen: { code: 'gloss-clear' },
  ProductReviewWebviewScreen: { productCode: 'gloss-clear' },
  CrossSellScreen: { productId: 1 },
  PurchasePanelScreen: { code: 'gloss-clear' },
  QuizScreen: { quizKey: 'advisor_v2' },
  QuestionScreen: { questionKey: 'gray' },
  EnlargePhotoScreen: {
    answer: { value: 1, text: 'Brown', image: { url: PICTURE, alt_text: 'Brown hair' } },
  },
  SubscriptionScreen: { subscriptionId },
  ChangeFrequencyScreen: { frequency: 4, frequencies: ['4', '6'] },
  CancelProductSubscriptionScreen: { subscriptionId },
  PostponeShipmentScreen: { subscriptionId, originalDate: '2027-01-10T00:00:00.000Z' },
  PostponeShipmentConfirmationScreen: { selectedDate: '2027-01-20T00:00:00.000Z' },
  PlenivoProPlusFounderLandingScreen: { location: 'union-square' },
  OrderDetailsScreen: { orderId: 100604 },
  PaymentMethodDetail: { paymentProfileId: 10060 },
  JoinWaitListConfirmation: { selectedTimes: { allTimes: true } },
  TrackOrderWebViewScreen: { trackingUrl: 'https://www.velmora.example/track' },
};
