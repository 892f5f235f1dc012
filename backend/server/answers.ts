/*
 * Merges the answer tables of the separate areas into one, from which the function for a path can
 * be looked up. Each area keeps its own table, keyed by path, and a new area has to be both
 * imported and spread here.
 */
import { addressAnswers } from '../addresses/answers';
import { bookingAnswers } from '../booking/answers';
import { customerAnswers } from '../customers/answers';
import { dashboardAnswers } from '../dashboard/answers';
import { membershipAnswers } from '../memberships/answers';
import { orderAnswers } from '../orders/answers';
import { paymentAnswers } from '../payments/answers';
import { personalisationAnswers } from '../personalisation/answers';
import { productAnswers, reviewAnswers } from '../products/answers';
import { quizAnswers } from '../quiz/answers';
import { salonAnswers } from '../salons/answers';
import { mediaAnswers, miscAnswers, notificationAnswers } from '../settings/answers';
import { shopAnswers } from '../shop/answers';
import { subscriptionAnswers } from '../subscriptions/answers';
import { tryOnAnswers } from '../tryOn/answers';
import { appointmentAnswers, ticketAnswers } from '../visits/answers';

import type { Answers } from './answer';

/**
 * The type makes a forgotten table a compile error. A path held by two tables is different: the
 * later spread would silently win, so each path belongs in one area only.
 */
export const answers: Answers = {
  ...personalisationAnswers,
  ...customerAnswers,
  ...miscAnswers,
  ...mediaAnswers,
  ...notificationAnswers,
  ...quizAnswers,
  ...tryOnAnswers,
  ...shopAnswers,
  ...salonAnswers,
  ...dashboardAnswers,
  ...appointmentAnswers,
  ...bookingAnswers,
  ...ticketAnswers,
  ...paymentAnswers,
  ...subscriptionAnswers,
  ...membershipAnswers,
  ...productAnswers,
  ...reviewAnswers,
  ...orderAnswers,
  ...addressAnswers,
};
