import { addressOperations } from './address';
import { appointmentOperations, ticketOperations } from './appointment';
import { bookingOperations } from './booking';
import { customerOperations } from './customer';
import { dashboardOperations } from './dashboard';
import { membershipOperations } from './membership';
import { orderOperations } from './order';
import { paymentOperations } from './payment';
import { personalisationOperations } from './personalisation';
import { productOperations, reviewOperations } from './product';
import { quizOperations } from './quiz';
import { salonOperations } from './salon';
import { mediaOperations, miscOperations, notificationOperations } from './settings';
import { shopOperations } from './shop';
import { subscriptionOperations } from './subscription';
import { tryOnOperations } from './tryOn';

/** Every call of the back end, by service. The local back end must answer each of their paths. */
export const operations = {
  personalisation: personalisationOperations,
  customer: customerOperations,
  misc: miscOperations,
  media: mediaOperations,
  notification: notificationOperations,
  quiz: quizOperations,
  tryOn: tryOnOperations,
  shop: shopOperations,
  salon: salonOperations,
  dashboard: dashboardOperations,
  appointment: appointmentOperations,
  booking: bookingOperations,
  ticket: ticketOperations,
  payment: paymentOperations,
  subscription: subscriptionOperations,
  membership: membershipOperations,
  product: productOperations,
  review: reviewOperations,
  order: orderOperations,
  address: addressOperations,
};
