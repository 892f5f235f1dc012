/*
 * Names the display types and the props that the answer components share. A list takes the answers
 * with one handler, and a single choice takes its answer with that same handler.
 */
import type { Answer } from '../engine/questions';

/** The display types of questions. */
export const ANSWER_TYPES = {
  radioList: 'radio-list',
  compareTwo: 'compare-two',
  radioBlocks: 'radio-blocks',
  circleOptions: 'circle-options',
  multiSelect: 'multi-select',
  swatches: 'swatches',
  circleSwatches: 'circle-swatches',
  dropdown: 'dropdown',
} as const;

export interface AnswersProps {
  answers: Answer[];
  onSetAnswer: (answer: Answer) => void;
}

export interface AnswerProps extends Pick<AnswersProps, 'onSetAnswer'> {
  answer: Answer;
}
