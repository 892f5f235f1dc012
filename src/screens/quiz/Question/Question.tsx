/*
 * Draws one quiz question: title, picture, answers, text field and hint, leaving out the parts
 * that the question lacks. The display type picks the component for the answers from a table, and
 * that component reports a press through the handler that handlersOf made for this engine and
 * question. The engine holds the state; this component keeps none of its own and shows a loader
 * until the engine's flow has loaded.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image';
import { Input } from '@/components/Input';
import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { removeHTMLTags } from '@/text/productTexts';
import { strings } from '@/text/strings';

import type { QuizController } from '../engine/QuizController';
import type { Question as QuizQuestion } from '../engine/questions';
import { handlersOf } from '../runningQuiz';

import { DropdownAnswer } from './DropdownAnswer';
import { SwatchAnswersList } from './SwatchAnswersList';
import { MultiSelectAnswer, RadioBlockAnswer, RadioListAnswer } from './TileAnswers';
import type { AnswersProps } from './answerTypes';
import { ANSWER_TYPES } from './answerTypes';

/** Any other display type, an upload for one, offers no answers in the app. */
const ANSWER_VIEWS: Partial<Record<string, ComponentType<AnswersProps>>> = {
  [ANSWER_TYPES.radioList]: RadioListAnswer,
  [ANSWER_TYPES.compareTwo]: RadioListAnswer,
  [ANSWER_TYPES.circleOptions]: RadioListAnswer,
  [ANSWER_TYPES.radioBlocks]: RadioBlockAnswer,
  [ANSWER_TYPES.multiSelect]: MultiSelectAnswer,
  [ANSWER_TYPES.swatches]: SwatchAnswersList,
  [ANSWER_TYPES.circleSwatches]: SwatchAnswersList,
  [ANSWER_TYPES.dropdown]: DropdownAnswer,
};
/**
 * The question with this key shows no hint, even when it has one.
 */
const WITHOUT_HINT = 'comfort_level';

/**
 * For multi-select the view gets copies of the answers with a fresh _selected, which leaves the
 * engine's own objects untouched. The handler then receives such a copy, so an answer has to be
 * recognised by its value and not by object identity.
 */
export function Question({ engine, question }: { engine: QuizController; question: QuizQuestion }) {
  const { key, displayType, image, hint, _additionalText } = question;
  const { onSetAnswer, onShortTextUpdated } = handlersOf(engine, question);
  // Undefined for a display type outside the table. The whole answers section is then left out,
  // while the title, the picture and a text field still appear.
  const Answers = ANSWER_VIEWS[displayType];
  // The engine marks the answers of some questions only, and ticks must always show.
  const answers =
    displayType === ANSWER_TYPES.multiSelect
      ? question.answers.map((answer) => ({
          ...answer,
          _selected: engine.isAnswerSelected(question, answer.value),
        }))
      : question.answers;
  // Cleared of HTML once, since it serves both as the heading and as the spoken name of the text
  // field.
  const title = removeHTMLTags(question.text);
  // Never undefined, so the field stays controlled and the check in onChangeText has a string to
  // compare. With "abc" stored, a report of "abc" is dropped and "abcd" is passed on.
  const typed = _additionalText?.value ?? '';

  // Sooner, an answer would neither be saved nor move her on.
  if (!engine.flowState.loaded) return <Loader fullScreen />;
  // With taps set to "handled", pressing an answer while the keyboard is open counts at once
  // instead of merely closing the keyboard.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
    >
      <View style={styles.section}>
        <Text type="P1_B" role="heading">
          {title}
        </Text>
        {question._showCheckAllText && <Text type="P2">{question._checkAllText}</Text>}
      </View>
      {!!image?.url && (
        <View style={styles.section}>
          <Image source={{ uri: image.url }} resizeMode="contain" style={styles.picture} />
          {!!image.questionHint && <Text type="P2">{image.imageHint}</Text>}
        </View>
      )}
      {Answers && (
        <View
          role="group"
          accessibilityLabel={strings.QUIZ.answersAccessibilityLabel}
          accessibilityHint={strings.QUIZ.answersAccessibilityLabel}
          style={styles.section}
        >
          <Answers answers={answers} onSetAnswer={onSetAnswer} />
        </View>
      )}
      {_additionalText && (
        <Input
          multiline
          value={typed}
          placeholder={question.placeholder}
          accessibilityLabel={title}
          accessibilityHint={title}
          style={styles.field}
          // The field reports its value as it appears, which is nothing to save.
          onChangeText={(text) => text !== typed && onShortTextUpdated(text)}
        />
      )}
      {!!hint && key !== WITHOUT_HINT && (
        <Text type="P2" color={Colors.textColor4}>
          {removeHTMLTags(hint)}
        </Text>
      )}
    </ScrollView>
  );
}

/**
 * The picture has a fixed height and is fitted whole, so its proportions don't move the answers
 * below.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingBottom: spacing['4xl'], gap: spacing.lg },
  section: { gap: spacing['2xs'] },
  picture: { width: '100%', height: 200 },
  field: { height: 100, paddingTop: spacing.sm, paddingHorizontal: spacing.lg, textAlignVertical: 'top' },
});
