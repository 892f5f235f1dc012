import type {
  AdditionalText,
  FlowAnswer,
  FlowCompletionButton,
  FlowQuestion,
  QuizFlow,
} from '@/data/records/quizFlow';

/** The engine's own copy of a flow. Fields that begin with "_" say how things stand now. */
export interface Quiz extends QuizFlow {
  questions: Question[];
  completionButton?: CompletionButton;
}

export interface Question extends FlowQuestion {
  answers: Answer[];
  continueButtonText?: string;
  /** Unlike `key`, no two questions share it. */
  _key: string;
  _visible?: boolean;
  /** Position among the visible questions, from 1. */
  _number?: number;
  _numberLabel?: string;
  _showCheckAllText?: boolean;
  _checkAllText?: string;
  /** What presentation conditions change, as the flow has it. */
  _defaults: Pick<Question, 'text' | 'hint' | 'answers'>;
  _continueButton?: boolean;
  _continueButtonDisabled?: boolean;
  /** The field for typed text that goes with the question as it is answered. */
  _additionalText?: AdditionalText;
  _skipped?: boolean;
  /** The customer pressed continue, and no move has followed yet. */
  _continuing?: boolean;
  _currentQuestion?: boolean;
  /** Found without an answer when the customer finished the quiz. */
  _incompleteAnswer?: boolean;
  _missing?: boolean;
}

export interface Answer extends FlowAnswer {
  _selected?: boolean;
  /** The maximum is reached without this one. */
  _disabled?: boolean;
}

interface CompletionButton extends FlowCompletionButton {
  _visible?: boolean;
  _disabled?: boolean;
}

export function getCheckAllText({ minRequired, maxAllowed }: Pick<Question, 'minRequired' | 'maxAllowed'>) {
  if (!minRequired && !maxAllowed) return '(Check any that apply)';
  return `(Check${minRequired ? ` at least ${minRequired}` : ''}${maxAllowed ? ` at most ${maxAllowed}` : ''})`;
}

/** A fair shuffle. Answers that ask for typed text stay last, in their order. */
export function shuffledAnswers(answers: Answer[], random = Math.random) {
  const shuffled = answers.filter(({ additionalText }) => !additionalText);
  for (let last = shuffled.length - 1; last > 0; last -= 1) {
    const other = Math.floor(random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return [...shuffled, ...answers.filter(({ additionalText }) => additionalText)];
}
