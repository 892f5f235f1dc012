import { create } from 'zustand';

import type { QuizController } from './engine/QuizController';
import type { Answer, Question } from './engine/questions';

interface RunningQuiz {
  engine?: QuizController;
  /** What the quiz before this one was still saving when she left it. */
  lastSaves?: Promise<void>;
}

/**
 * The quiz that is open, for all its screens. The engine changes its records in place, so every signal makes them all
 * render, and none of them may memoise on a question or an answer.
 */
export const useRunningQuiz = create<RunningQuiz>(() => ({}));

export const signalChange = () => useRunningQuiz.setState({});

export const visibleQuestionsOf = ({ quiz }: QuizController) =>
  quiz.questions.filter(({ _visible }) => _visible);

/** What the customer can do with a question. */
export function handlersOf(engine: QuizController, question: Question) {
  const tell = (call: () => void) => {
    engine.goOn();
    call();
    signalChange();
  };
  return {
    onSetAnswer: ({ value }: Answer) => tell(() => engine.setAnswer(question, value)),
    onContinue: () => tell(() => engine.continueQuestion(question)),
    onShortTextUpdated: (text: string) => tell(() => engine.setAdditionalText(question, text)),
  };
}
