import { StyleSheet } from 'react-native';

import { Screen } from '@/components/Screen';
import { Colors } from '@/components/tokens';
import type { ScreenProps } from '@/navigation/parameters';
import { QUESTION_SCREEN } from '@/navigation/routes';
import { useScreenRemoval } from '@/platform/screenRemoval';

import { Question } from '../Question/Question';
import { signalChange, useRunningQuiz } from '../runningQuiz';

/** One question of the quiz's list. The quiz closes it when it moves on. */
export function QuestionScreen({ route: { params } }: ScreenProps<typeof QUESTION_SCREEN>) {
  const { engine } = useRunningQuiz();
  const question = engine?.findQuestion(params.questionKey);

  useScreenRemoval(() => {
    if (!engine || !question) return;
    // The screen is going anyway: the quiz has nothing left to close.
    engine.turnBack();
    // There is no "Next" here, and nothing else would open what follows ticks or typed text.
    if (!question._continueButton || !engine.isQuestionAnswered(question)) return;
    engine.continueQuestion(question);
    signalChange();
  });

  return (
    <Screen screenId={QUESTION_SCREEN} style={styles.screen}>
      {engine && question && <Question engine={engine} question={question} />}
    </Screen>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: Colors.uiColor1 } });
