import { StyleSheet } from 'react-native';

import { HeaderBackButton, HeaderButton } from '@/components/Header';
import { Pager } from '@/components/Pager';
import type { QuizFlow } from '@/data/records/quizFlow';
import { go, goBack } from '@/navigation/go';
import { QUESTION_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { useHardwareBack } from '@/platform/hardwareBack';
import { strings } from '@/text/strings';

import { Question } from '../Question/Question';
import { ANSWER_TYPES } from '../Question/answerTypes';
import type { QuizController } from '../engine/QuizController';
import type { Question as QuizQuestion } from '../engine/questions';
import { handlersOf, visibleQuestionsOf } from '../runningQuiz';

import { CompletionButton } from './CompletionButton';
import { QuestionSummaries } from './QuestionSummaries';
import { useQuiz } from './useQuiz';

/** A quiz page by page or, for who comes back to the color quiz, as a list of what she has answered. */
export function Quiz({ quizKey, flow }: { quizKey: string; flow: QuizFlow }) {
  const { engine, isSummary, page, turnBack } = useQuiz(quizKey, flow);
  const questions = engine ? visibleQuestionsOf(engine) : [];
  const place = Math.min(page, questions.length - 1);
  const current = isSummary ? undefined : questions[place];

  const back = () => (current && place > 0 ? turnBack(place - 1) : goBack());
  useHardwareBack(back);
  useSetNavigationOptions({
    headerLeft: () => <HeaderBackButton onPress={back} />,
    headerRight: () => engine && current && <NextButton engine={engine} question={current} />,
  });

  if (!engine) return null;
  const { completionButton } = engine.quiz;
  return (
    <>
      {isSummary ? (
        <QuestionSummaries
          questions={questions}
          onOpen={({ key }) => go(QUESTION_SCREEN, { questionKey: key })}
        />
      ) : (
        <Pager
          pageCount={questions.length}
          index={place}
          reach={0}
          style={styles.pages}
          renderPage={(index) => {
            const question = questions[index]!;
            return <Question key={question._key} engine={engine} question={question} />;
          }}
        />
      )}
      {completionButton && (isSummary || completionButton._visible) && <CompletionButton engine={engine} />}
    </>
  );
}

function NextButton({ engine, question }: { engine: QuizController; question: QuizQuestion }) {
  if (!question._continueButton && question.displayType !== ANSWER_TYPES.multiSelect) return null;
  return (
    <HeaderButton
      title={strings.NEXT}
      accessibilityHint={strings.QUIZ.goToNextQuestion}
      disabled={Boolean(question._continueButtonDisabled) && !question.skippable}
      onPress={handlersOf(engine, question).onContinue}
    />
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
