import type { Answers } from './answer';
import { appointmentAnswers, ticketAnswers } from './appointment';
import { bookingAnswers } from './booking';
import { customerAnswers } from './customer';
import { personalisationAnswers } from './personalisation';
import { quizAnswers } from './quiz';
import { salonAnswers } from './salon';
import { mediaAnswers, miscAnswers, notificationAnswers } from './settings';
import { shopAnswers } from './shop';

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
};
