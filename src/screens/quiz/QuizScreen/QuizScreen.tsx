import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Loaded } from '@/components/Loaded';
import { Screen } from '@/components/Screen';
import { useShowToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import { getQuiz, getQuizAnswers } from '@/data/requests/quiz';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useDYEvent } from '@/integrations/personalisation';
import type { ScreenProps } from '@/navigation/parameters';
import { QUIZ_SCREEN } from '@/navigation/routes';
import { IS_IOS, toastTypes } from '@/text/constants';

import { useRunningQuiz } from '../runningQuiz';

import { Quiz } from './Quiz';

export function QuizScreen({ route: { params } }: ScreenProps<typeof QUIZ_SCREEN>) {
  const { quizKey, withModal, message } = params;
  const { request, flow } = useQuizRequests(quizKey);
  const { trackDYEvent } = useDYEvent();
  const { showToast } = useShowToast();

  useEffect(() => void trackDYEvent({ name: 'colorAdvisorStart' }), [trackDYEvent]);
  useEffect(() => {
    // A link brings texts only, so it can't put words into the app's mouth.
    if (withModal === true && message) showToast({ message, type: toastTypes.WARNING });
  }, [withModal, message, showToast]);

  return (
    <Screen screenId={QUIZ_SCREEN} style={styles.screen}>
      <Loaded request={request} data={flow}>
        {(loaded) => <Quiz quizKey={quizKey} flow={loaded} />}
      </Loaded>
    </Screen>
  );
}

/** The flow and the saved answers as one request: a quiz can't start on half of them, nor on those of an earlier visit. */
function useQuizRequests(quizKey: string) {
  const answers = useOwnRequest(useMemo(() => getQuizAnswers(useRunningQuiz.getState().lastSaves), []));
  const quiz = useOwnRequest(useMemo(() => getQuiz({ name: quizKey }), [quizKey]));
  const flow = useSelector((state: RootState) => state.quiz.quizFlow);
  const both = [quiz, answers];
  const missing =
    both.find(({ status }) => status === 'ERROR') ?? both.find(({ status }) => status !== 'SUCCESS');
  return {
    request: { ...(missing ?? quiz), retry: () => both.forEach(({ retry }) => retry()) },
    flow: missing ? undefined : flow,
  };
}

const styles = StyleSheet.create({
  screen: { paddingTop: IS_IOS ? spacing['2xl'] : 0, backgroundColor: Colors.uiColor1 },
});
