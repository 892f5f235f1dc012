import { customerOperations } from './customer';
import { quizOperations } from './quiz';
import { mediaOperations, miscOperations, notificationOperations } from './settings';
import { shopOperations } from './shop';

/** Every call of the back end, by service. The local back end must answer each of their paths. */
export const operations = {
  customer: customerOperations,
  misc: miscOperations,
  media: mediaOperations,
  notification: notificationOperations,
  quiz: quizOperations,
  shop: shopOperations,
};
