/*
 * Merges the answer maps of the separate areas into one table keyed by request path, from which a
 * caller picks a function and runs it.
 */
import { addressAnswers, orderAnswers } from './account';
import type { Answers } from './answer';
import { appointmentAnswers, ticketAnswers } from './appointment';
import { bookingAnswers } from './booking';
import { customerAnswers } from './customer';
import { paymentAnswers } from './payment';
import { personalisationAnswers } from './personalisation';
import { productAnswers, reviewAnswers } from './product';
import { quizAnswers } from './quiz';
import { salonAnswers } from './salon';
import { mediaAnswers, miscAnswers, notificationAnswers } from './settings';
import { shopAnswers } from './shop';
import { subscriptionAnswers } from './subscription';

/**
 * If two maps held the same path, the later spread would win without an error. A new map must be
 * imported and spread here before its paths can be found.
 */
export const answers: Answers = {
  ...personalisationAnswers,
  ...customerAnswers,
  ...miscAnswers,
  ...mediaAnswers,
  ...notificationAnswers,
  ...quizAnswers,
  ...shopAnswers,
  ...salonAnswers,
  ...appointmentAnswers,
  ...bookingAnswers,
  ...ticketAnswers,
  ...paymentAnswers,
  ...subscriptionAnswers,
  ...productAnswers,
  ...reviewAnswers,
  ...orderAnswers,
  ...addressAnswers,
};
