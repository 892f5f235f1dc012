import type { QuizFlow } from '@/data/records/quizFlow';
import { getQuiz } from '@/data/requests/quiz';

import type { Slice } from '../slice';
import { on } from '../slice';

export const quiz: Slice<{ quizFlow: QuizFlow | null }> = {
  initial: { quizFlow: null },
  signOut: 'reset',
  handlers: [
    on(getQuiz.success, (state, flow) => {
      state.quizFlow = flow;
    }),
  ],
};
