import type { Answers } from './answer';
import { customerAnswers } from './customer';
import { mediaAnswers, miscAnswers, notificationAnswers } from './settings';

export const answers: Answers = {
  ...customerAnswers,
  ...miscAnswers,
  ...mediaAnswers,
  ...notificationAnswers,
};
