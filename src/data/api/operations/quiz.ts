/*
 * Describes the calls of the quizzes: loading a flow and saved answers, saving progress, and
 * acting on the result. A first save sends id 0. The historyId that persistCustomerAnswers may
 * answer with is the id for later saves and the customerAnswersHistoryId for saveRecommendations.
 */
import type { UserData } from '@/data/records/customer';
import type { QuizFlow } from '@/data/records/quizFlow';

import { get, gives, post, sends, sendsNothing } from '../operation';

/** Question key to answer. Typed texts stand together under `additionalText`. */
export type QuizAnswers = Record<string, unknown> & { additionalText?: Record<string, string> };
/**
 * Answers can stand in three places: directly as profile fields, under `answers`, or under
 * `surveys` by key. Each may be absent.
 */
export type SavedQuizAnswers = Partial<UserData['quizAnswers']> & {
  answers?: QuizAnswers;
  surveys?: Record<string, QuizAnswers>;
};
export interface QuizSave {
  /**
   * Null is allowed but leaving it out is not, so a caller without a customer id has to say so.
   */
  customerId: number | null;
  /** The saved history that this one continues, 0 for a new one. */
  id: number;
  quizName: string;
  quizKey: string;
  answers: QuizAnswers;
}
export interface QuizEvent {
  eventName: string;
  questionKey?: string;
  questionIndex?: number;
  answers?: QuizAnswers;
  quizType?: string;
}
export interface RecommendationRequest {
  customerId: number | null;
  answers: QuizAnswers;
  quizKey: string;
  /**
   * Required here, though historyId is optional in the answer to a save, so check that one came
   * before asking.
   */
  customerAnswersHistoryId: number;
}

/**
 * getQuiz and getHairToneOptions have paths that differ from their keys.
 */
export const quizOperations = {
  getQuiz: get('/getQuizFlow', sends<{ name: string }>, gives<QuizFlow>),
  getQuizAnswers: get('/getQuizAnswers', sendsNothing, gives<SavedQuizAnswers>),
  /** Gives a picture for each tone that suits the answers. */
  getHairToneOptions: post(
    '/getHairToneOptionsV2',
    sends<{ answers: QuizAnswers; quizKey: string }>,
    gives<Record<string, string>>,
  ),
  persistCustomerAnswers: post('/persistCustomerAnswers', sends<QuizSave>, gives<{ historyId?: number }>),
  updateSubscriptionFrequency: post(
    '/updateSubscriptionFrequency',
    sends<{ subscriptionId: unknown; frequency: unknown }>,
    gives<void>,
  ),
  saveNPS: post('/saveNPS', sends<{ score: unknown; invoiceId: unknown; comment?: unknown }>, gives<void>),
  trackQuizEvent: post('/trackQuizEvent', sends<QuizEvent>, gives<void>),
  saveRecommendations: post('/saveRecommendations', sends<RecommendationRequest>, gives<void>),
  assignCustomerPromo: post('/assignCustomerPromo', sends<Record<string, unknown>>, gives<void>),
};
