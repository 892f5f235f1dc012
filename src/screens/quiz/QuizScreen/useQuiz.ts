import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { useShowToast } from '@/components/Toast';
import { QuizService } from '@/data/api/services';
import type { QuizFlow } from '@/data/records/quizFlow';
import { setIsQuizComplete, updateQuizAnswers } from '@/data/requests/quiz';
import { userDataSelector } from '@/data/selectors/session';
import { useAppStore } from '@/data/store/hooks';
import { useDYEvent } from '@/integrations/personalisation';
import { useNavigations } from '@/navigation/useNavigations';
import { openUrl } from '@/platform/openUrl';
import { buildSettings } from '@/platform/settings';
import { toastTypes } from '@/text/constants';

import { QuizController } from '../engine/QuizController';
import type { QuizMethods } from '../engine/owner';
import type { Question } from '../engine/questions';
import { signalChange, useRunningQuiz, visibleQuestionsOf } from '../runningQuiz';

const COLOR_QUIZ = 'advisor_v2';
/** So long the customer sees her choice before the page turns. */
const LINGER = 600;

/** Runs the engine for one visit, and turns what it reports into pages, toasts and moves. */
export function useQuiz(quizKey: string, flow: QuizFlow) {
  useRunningQuiz();
  const store = useAppStore();
  const { showToast } = useShowToast();
  const { trackDYEvent } = useDYEvent();
  const { onSeeQuizResults } = useNavigations();
  const { closeQuestion, closeQuiz } = useClosing();
  const [visit, setVisit] = useState<{ engine: QuizController; isSummary: boolean }>();
  const [page, setPage] = useState(0);
  const turning = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isColorQuiz = quizKey === COLOR_QUIZ;

  const turnBack = (place: number) => {
    visit?.engine.turnBack();
    clearTimeout(turning.current);
    setPage(place);
  };

  const start = useEffectEvent(() => {
    let isSummary = false;
    /** Without a question, to the last page. The engine tells of a question before it shows it, so its place is read late. */
    const moveTo = (question?: Question) => {
      if (isSummary) return closeQuestion();
      clearTimeout(turning.current);
      turning.current = setTimeout(() => {
        const questions = visibleQuestionsOf(engine);
        const place = question ? questions.indexOf(question) : questions.length - 1;
        if (place >= 0) setPage(place);
      }, LINGER);
    };
    const methods: QuizMethods = {
      onScrollToQuestion: moveTo,
      onScrollToFinishButton: () => moveTo(),
      onTrack: signalChange,
      onCustomerAnswersPersisted: (answers) => {
        if (answers) {
          trackDYEvent({ name: 'colorAdvisorEdit' });
          store.dispatch(updateQuizAnswers(answers));
        }
        signalChange();
      },
      notify: (type, message) => {
        if (type !== 'error') return;
        showToast({ message, type: toastTypes.ERROR });
        // A drop-down can't be answered the same way twice: after the last question, finishing is the way to save again.
        const running = useRunningQuiz.getState().engine;
        if (running?.flowState.completed) running.handlePresentationConditions();
        signalChange();
      },
      onRedirect: (path) =>
        isColorQuiz ? onSeeQuizResults() : openUrl(`${buildSettings.CUSTOM_URL_SCHEME}:/${path}`),
      onComplete: () => {
        if (isColorQuiz) store.dispatch(setIsQuizComplete(true));
        closeQuiz();
      },
    };
    const engine = new QuizController(
      {},
      methods,
      flow,
      userDataSelector(store.getState()).quizAnswers,
      QuizService,
    );
    isSummary = isColorQuiz && visibleQuestionsOf(engine).length > 1;
    // What she answers on a question's own screen closes that. The list itself is left by nothing but her.
    if (isSummary) engine.turnBack();
    useRunningQuiz.setState({ engine });
    setVisit({ engine, isSummary });
    return engine;
  });

  useLayoutEffect(() => {
    const engine = start();
    return () => {
      if (useRunningQuiz.getState().engine === engine)
        useRunningQuiz.setState({ lastSaves: engine.saving }, true);
    };
  }, []);

  return { ...visit, page, turnBack };
}

/** The engine answers late, and by then anything may lie on top: each of the two closes only what it means. */
function useClosing() {
  const navigation = useNavigation();
  return {
    closeQuestion: () => {
      // On the list itself it would close whatever holds the quiz.
      if (navigation.getState()!.index > 0) navigation.dispatch(StackActions.popToTop());
    },
    closeQuiz: () => {
      const quizStack = navigation.getParent()?.getParent();
      // With a target, the route that sends this goes, not the topmost.
      quizStack?.dispatch({ ...StackActions.pop(), target: quizStack.getState().key });
    },
  };
}
