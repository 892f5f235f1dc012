import type { QuizFlow } from '@/data/records/quizFlow';
import { getQuiz, setIsQuizComplete } from '@/data/requests/quiz';

import type { Slice } from '../slice';
import { on } from '../slice';

interface QuizState {
  quizFlow: QuizFlow | null;
  /** Counts up each time that the color quiz is finished, for screens that show what it recommends. */
  completions: number;
}

export const quiz: Slice<QuizState> = {
  initial: { quizFlow: null, completions: 0 },
  signOut: 'reset',
  handlers: [
    on(getQuiz.success, (state, flow) => {
      state.quizFlow = flow;
    }),
    on(setIsQuizComplete, (state) => {
      state.completions += 1;
    }),
  ],
};
