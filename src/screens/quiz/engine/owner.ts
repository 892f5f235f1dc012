import type { QuizEvent, QuizAnswers, SavedQuizAnswers } from '@/data/api/operations/quiz';
import type { QuizService } from '@/data/api/services';

import type { Question } from './questions';

/** How the engine tells its owner what happened. It changes its state in place, so each call is a reason to render. */
export interface QuizMethods {
  onScrollToQuestion?: (question: Question) => void;
  onScrollToFinishButton?: () => void;
  /** After each save, with the answers; without them when the offered hair tones may have changed. */
  onCustomerAnswersPersisted?: (answers?: QuizAnswers) => void;
  onComplete?: (result: SavedQuizAnswers) => void;
  onIncomplete?: () => void;
  onTrack?: (event: QuizEvent) => void;
  notify?: (type: string, message: string, duration: number) => void;
  onRedirect?: (path: string) => void;
  setCookie?: (key: string, value: unknown) => void;
  removeCookie?: (key: string) => void;
  onSaveRecommendations?: () => void;
}

type Requests = Omit<typeof QuizService, 'getQuiz' | 'getQuizAnswers'>;
/** The calls of the back end that the engine makes. */
export type QuizRequests = {
  [Name in keyof Requests]: (
    body: Parameters<Requests[Name]>[0],
  ) => Promise<Pick<Awaited<ReturnType<Requests[Name]>>, 'data'>>;
};

const succeed = async () => ({ data: {} as any });

/** Lets a quiz run without a back end. */
export const INERT_SERVICE: QuizRequests = {
  getHairToneOptions: succeed,
  persistCustomerAnswers: succeed,
  updateSubscriptionFrequency: succeed,
  saveNPS: succeed,
  trackQuizEvent: succeed,
  saveRecommendations: succeed,
  assignCustomerPromo: succeed,
};
