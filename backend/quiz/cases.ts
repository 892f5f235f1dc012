/*
 * Pairs quiz requests with sample input and, where the answer has content, a schema for it.
 */
import type { ZodType } from 'zod';
import { z } from 'zod';

import type { QuizFlow } from '@/data/records/quizFlow';

import type { CasesOf } from '../server/case';

/**
 * Without a frequency, these don't count as a finished quiz when they are saved.
 */
const answers = { gray_amount: 'less_than_50' };
/**
 * Must be the key of a flow in quizFlows, or getQuizFlow answers 404.
 */
const quizKey = 'advisor_v2';

/**
 * looseObject lets a flow's other fields through; the cast is needed because only part of QuizFlow
 * is described.
 */
const Flow = z.looseObject({
  key: z.string(),
  questions: z
    .array(z.looseObject({ key: z.string(), text: z.string(), type: z.string(), displayType: z.string() }))
    .min(1),
}) as unknown as ZodType<QuizFlow>;

export const quizCases: CasesOf<'quiz'> = {
  getQuiz: { sends: { name: quizKey }, gives: Flow },
  getQuizAnswers: {
    gives: z.object({ answers: z.record(z.string(), z.unknown()), surveys: z.record(z.string(), z.any()) }),
  },
  getHairToneOptions: { sends: { answers, quizKey }, gives: z.record(z.string(), z.string()) },
  persistCustomerAnswers: {
    as: 'new',
    sends: { customerId: 1001, id: 0, quizName: 'Colour quiz', quizKey, answers },
    gives: z.object({ historyId: z.number() }),
  },
  updateSubscriptionFrequency: {
    as: 'subscriber',
    // A function, because the id is read from the data passed in, which needs at least one
    // subscription.
    sends: ({ subscriptions }) => ({ subscriptionId: subscriptions[0]!.id, frequency: 8 }),
  },
  saveNPS: { as: 'plus', sends: { score: 9, invoiceId: 1 } },
  trackQuizEvent: { as: 'plus', sends: { eventName: 'quiz started' } },
  saveRecommendations: {
    as: 'plus',
    sends: { customerId: 1001, answers, quizKey, customerAnswersHistoryId: 1 },
  },
  assignCustomerPromo: { as: 'plus', sends: { customerId: 1001 } },
};
