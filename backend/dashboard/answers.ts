import { positionIn } from '../salons/answers';
import { CITY_CENTER } from '../salons/demo';
import type { AnswersOf } from '../server/answer';

import { homeSections } from './home';
import { visitUsSections } from './visitUs';

export const dashboardAnswers: AnswersOf<'dashboard'> = {
  '/getDashboardSections': (call) => homeSections(call, positionIn(call.sent) ?? CITY_CENTER),
  // No pictures of the season: the app shows its own.
  '/getDashboardHeroImages': () => ({}),
  '/getTRSDashboardSections': visitUsSections,
};
