/*
 * Draws answers as a stack of tiles in three forms: plain text, text under a strip of picture, and
 * a row with a box for questions that take several answers. The first two press through Choice,
 * the third through RadioButton, and all three hand the whole answer to onSetAnswer. They share
 * the tile's look and its text, which both follow the answer's _selected mark.
 */
import { StyleSheet } from 'react-native';

import { RadioButton } from '@/components/RadioButton';
import { Text } from '@/components/Text';
import { borderRadius, ColorAlpha, Colors, spacing } from '@/components/tokens';
import { removeHTMLTags } from '@/text/productTexts';

import type { Answer } from '../engine/questions';

import { Choice } from './Choice';
import { SwatchPicture } from './SwatchPicture';
import type { AnswersProps } from './answerTypes';

export const RadioListAnswer = ({ answers, onSetAnswer }: AnswersProps) =>
  answers.map((answer) => (
    <Choice key={String(answer.value)} answer={answer} onSetAnswer={onSetAnswer} style={tileOf(answer)}>
      <AnswerText answer={answer} />
    </Choice>
  ));

/**
 * An answer without a picture gets no strip, so its tile holds just the text.
 */
export const RadioBlockAnswer = ({ answers, onSetAnswer }: AnswersProps) =>
  answers.map((answer) => (
    <Choice
      key={String(answer.value)}
      answer={answer}
      onSetAnswer={onSetAnswer}
      style={[tileOf(answer), styles.block]}
    >
      {answer.image && <SwatchPicture answer={answer} style={styles.strip} />}
      <AnswerText answer={answer} />
    </Choice>
  ));

export const MultiSelectAnswer = ({ answers, onSetAnswer }: AnswersProps) =>
  answers.map((answer) => {
    // A chosen answer stays pressable even when marked _disabled, so that she can take it back; an
    // unchosen one with that mark is blocked.
    const isDisabled = Boolean(answer._disabled) && !answer._selected;
    return (
      <RadioButton
        key={String(answer.value)}
        active={Boolean(answer._selected)}
        disabled={isDisabled}
        label={removeHTMLTags(answer.text)}
        style={[tileOf(answer), styles.row, isDisabled && styles.disabled]}
        onValueChange={() => onSetAnswer(answer)}
      >
        <AnswerText answer={answer} isInRow />
      </RadioButton>
    );
  });

/**
 * Bold type and another colour mark the chosen answer, in addition to the tile's own colours.
 */
const AnswerText = ({ answer: { text, _selected }, isInRow }: { answer: Answer; isInRow?: boolean }) => (
  <Text
    type={_selected ? 'P1_B' : 'P1'}
    color={_selected ? Colors.ctaColor2 : Colors.textColor1}
    textAlign="center"
    style={isInRow && styles.besideBox}
  >
    {removeHTMLTags(text)}
  </Text>
);

/**
 * Later styles win, so the selected colours come after the base, and callers append theirs after
 * both.
 */
const tileOf = ({ _selected }: Answer) => [styles.tile, _selected && styles.selected];

/**
 * The border is 1 point wide in either state and only changes colour, so choosing a tile doesn't
 * widen its frame. The height is a minimum, which lets long texts grow the tile.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: spacing['2xs'],
    paddingHorizontal: spacing['2xl'],
    borderWidth: 1,
    borderColor: Colors.uiColor11,
    borderRadius: borderRadius.sm,
    backgroundColor: Colors.uiColor11,
  },
  selected: { borderColor: Colors.ctaColor2, backgroundColor: Colors.uiColor12 },
  disabled: { backgroundColor: Colors.uiColor9 + ColorAlpha[20] },
  block: { paddingHorizontal: spacing['2xs'], gap: spacing['4xs'] },
  strip: { height: 32 },
  row: { paddingHorizontal: spacing.lg },
  // As far from the right edge as the box keeps it from the left.
  besideBox: { flex: 1, marginRight: spacing['2xl'] },
});
