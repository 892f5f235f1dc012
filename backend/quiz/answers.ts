/*
 * Answers the quiz requests: hands out flows and tone pictures, and saves answers in the
 * customer's account. A save goes into quizHistories and also into the profile, where surveys and
 * the color quiz have separate places. The last four requests are accepted without any effect.
 */
import type { QuizFlow } from '@/data/records/quizFlow';

import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import { ownSubscription } from '../server/own';
import { frequencyFrom } from '../subscriptions/answers';

import { isQuizDone, quizFlows, tonePictures } from './demo';

export const quizAnswers: AnswersOf<'quiz'> = {
  '/getQuizFlow': ({ sent: { name } }) => {
    const flow = quizFlows.find(({ key }) => key === name);
    if (!flow) throw new ApiError(404, 'NOT_FOUND', 'No such quiz');
    return flow;
  },
  '/getQuizAnswers': ({ account: { profile } }) => ({ answers: {}, surveys: {}, ...profile.quizAnswers }),
  '/getHairToneOptionsV2': ({ sent }) => tonePictures(answersIn(sent)),
  '/persistCustomerAnswers': ({ world, account, sent }) => {
    // Comes first, so that a request without answers throws before the account is changed.
    const answers = answersIn(sent);
    const { profile, quizHistories } = account;
    // A known id is overwritten; another one gets the next number, so a first save with id 0
    // returns 1.
    const historyId = quizHistories.has(sent.id) ? sent.id : quizHistories.size + 1;
    quizHistories.set(historyId, answers);
    const survey = quizFlows.find(({ key, saveAsSurvey }) => key === sent.quizKey && saveAsSurvey);
    if (survey) {
      // Leaves the color quiz's answers and isQuizComplete as they are.
      const surveys = { ...profile.quizAnswers.surveys, [survey.key]: answersTo(survey, answers) };
      profile.quizAnswers = { ...profile.quizAnswers, surveys };
    } else {
      // Replaces the earlier answers as a whole, without merging.
      profile.quizAnswers = { ...profile.quizAnswers, answers, updated_at: world.now() };
      profile.isQuizComplete = isQuizDone(answers);
    }
    return { historyId };
  },
  '/updateSubscriptionFrequency': ({ account, sent: { subscriptionId, frequency } }) => {
    ownSubscription(account, subscriptionId).frequency = frequencyFrom(frequency);
  },
  '/saveNPS': () => {},
  '/trackQuizEvent': () => {},
  '/saveRecommendations': () => {},
  '/assignCustomerPromo': () => {},
};

/** A survey starts from all that the customer has ever answered, and sends it all back. */
function answersTo({ questions }: QuizFlow, answers: Record<string, unknown>) {
  const keys = ['additionalText', ...questions.map(({ key }) => key)];
  return Object.fromEntries(Object.entries(answers).filter(([key]) => keys.includes(key)));
}

function answersIn({ answers }: Record<string, unknown>) {
  // typeof gives 'object' for null and arrays too, hence the other two tests. An empty object
  // passes.
  if (!answers || typeof answers !== 'object' || Array.isArray(answers))
    throw new ApiError(400, 'BAD_REQUEST', 'Answers are missing');
  return answers as Record<string, unknown>;
}
