import type { Answers } from './answer';
import { customerAnswers } from './customer';
import { quizAnswers } from './quiz';
import { mediaAnswers, miscAnswers, notificationAnswers } from './settings';
import { shopAnswers } from './shop';

export const answers: Answers = {
  ...customerAnswers,
  ...miscAnswers,
  ...mediaAnswers,
  ...notificationAnswers,
  ...quizAnswers,
  ...shopAnswers,
};
