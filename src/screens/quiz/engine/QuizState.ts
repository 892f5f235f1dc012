import type { QuizAnswers, QuizSave, SavedQuizAnswers } from '@/data/api/operations/quiz';
import type { AnswerValue, QuizAction, QuizCondition, QuizFlow } from '@/data/records/quizFlow';

import { conditions } from './conditions';
import type { Condition } from './conditions';
import { configFrom } from './config';
import type { QuizConfig, QuizOptions } from './config';
import type { Question, Quiz } from './questions';
import { fillTemplates } from './templates';
import { copyOf, isMissing, lengthOf, looselyEqual, ownField } from './values';

export type Direction = '+' | '-';

/** What a quiz knows, and what can be asked of it. Templates reach its fields by path. */
export class QuizState {
  readonly config: QuizConfig;
  readonly quiz: Quiz;
  answers: QuizAnswers;
  surveys: Record<string, QuizAnswers>;
  readonly flowState = {
    /** Until the initial actions have run. */
    initialLoad: true,
    loaded: false,
    lastVisible: null as Question | null,
    /** Names the saved answers to the back end, 0 until it has given a name. */
    historyId: 0,
    /** The answers that the tones were last asked for. */
    previousHairToneRequest: null as string | null,
    hairToneRequests: 0,
    currentQuestionIndex: 0,
    /** Typed texts by question. */
    textInput: {} as Record<string, string>,
    completed: false,
  };
  currentQuestion?: Question;
  isInvalid = false;
  persistPayload?: QuizSave;

  constructor(options: QuizOptions, flow: QuizFlow, saved: SavedQuizAnswers) {
    this.config = configFrom(options);
    this.quiz = copyOf(flow) as Quiz;
    this.answers = saved.answers ?? {};
    this.surveys = saved.surveys ?? {};
  }

  findQuestion(key: string) {
    return this.quiz.questions.find((question) => question.key === key);
  }

  answerOf({ key }: Question) {
    return ownField(this.answers, key);
  }

  checkCondition({ condition, params }: QuizCondition) {
    return ownField<Condition<any>>(conditions, condition)?.(this, params) ?? false;
  }

  checkAnyConditions(list: QuizCondition[] | undefined, whenEmpty = true) {
    return list?.length ? list.some((condition) => this.checkCondition(condition)) : whenEmpty;
  }

  checkAllConditions(list: QuizCondition[] | undefined) {
    return list?.every((condition) => this.checkCondition(condition)) ?? false;
  }

  parseTemplateString<Value>(text: Value) {
    return typeof text === 'string' ? fillTemplates(text, this) : text;
  }

  isQuestionRequired({ required, requireConditions }: Question) {
    return required === -1 ? this.checkAnyConditions(requireConditions) : Boolean(required);
  }

  isQuestionVisible({ _skipped, _visible }: Question) {
    return !_skipped && Boolean(_visible);
  }

  isQuestionAnswered(question: Question) {
    if (question._skipped) return true;
    const isTextMissing =
      question.type !== 'short-text' &&
      question._additionalText?.required &&
      isMissing(ownField(this.flowState.textInput, question.key));
    return !isTextMissing && this.hasEnough(question);
  }

  private hasEnough(question: Question) {
    const { key, type, minRequired = 0 } = question;
    const answer = this.answerOf(question);
    const { additionalText } = this.answers;
    if (type === 'checkbox') return Boolean(answer) && lengthOf(answer) >= minRequired;
    if (type === 'short-text' && additionalText)
      return lengthOf(ownField(additionalText, key)) >= minRequired;
    return !isMissing(answer);
  }

  isQuestionMissing(question: Question) {
    return this.isQuestionRequired(question) && !this.isQuestionAnswered(question);
  }

  /** The questions open one by one: those that are answered, and the first that is not. */
  shouldQuestionBeVisible(question: Question) {
    if (question.hidden || question._skipped) return false;
    const isRequired = this.isQuestionRequired(question);
    if (this.config.displayMode === 'all') return Boolean(question.visible) || isRequired;
    if (question.visible && this.flowState.initialLoad) return true;
    return (
      isRequired &&
      (Boolean(question.visible) ||
        this.isQuestionAnswered(question) ||
        question === this.getFirstMissingQuestion())
    );
  }

  getFirstMissingQuestion() {
    return this.quiz.questions.find((question) => !question.hidden && this.isQuestionMissing(question));
  }

  getNextQuestion(question: Question) {
    const { questions } = this.quiz;
    if (question.hidden) return undefined;
    return questions.slice(questions.indexOf(question) + 1).find((later) => this.isQuestionRequired(later));
  }

  getPreviousQuestion(question: Question) {
    const { questions } = this.quiz;
    return questions
      .slice(0, questions.indexOf(question))
      .findLast((earlier) => this.isQuestionRequired(earlier));
  }

  /** Remembers what it finds. Hidden questions count, pictures to upload don't. */
  isQuizComplete() {
    const isComplete = !this.quiz.questions.some(
      (question) => question.displayType !== 'image-upload' && this.isQuestionMissing(question),
    );
    this.isInvalid = !isComplete;
    this.flowState.completed = isComplete;
    return isComplete;
  }

  isAnswerSelected(question: Question, value: AnswerValue) {
    const answer = this.answerOf(question);
    return Array.isArray(answer) ? answer.includes(value) : looselyEqual(answer, value);
  }

  getSelectedAnswer({ answers }: Question) {
    return answers.find(({ _selected }) => _selected);
  }

  maxAllowedReached(question: Question) {
    const { displayType, maxAllowed } = question;
    if (displayType !== 'multi-select' || !maxAllowed) return false;
    return lengthOf(this.answerOf(question)) >= maxAllowed;
  }

  CompletionButtonVisible() {
    const button = this.quiz.completionButton;
    if (!button) return false;
    return this.checkAnyConditions(button.hideConditions, false) === Boolean(button.hideDefault);
  }

  /** A button that doesn't say `disabledDefault` is always disabled. */
  CompleteButtonDisabled() {
    const { disabledDefault, disabledConditions } = this.quiz.completionButton ?? {};
    return disabledDefault !== this.checkAnyConditions(disabledConditions, false);
  }

  getQuestionNumberLabel(number: number) {
    return this.config.questionNumberFormat.replace('#', String(number));
  }

  canGoInDirection(direction: Direction) {
    const question = this.currentQuestion;
    if (!question) return false;
    if (direction === '+' && question._continueButton) return true;
    if (direction === '+' && !this.isQuestionAnswered(question)) return false;
    return Boolean(this.questionInDirection(direction, question)?._visible);
  }

  protected questionInDirection(direction: Direction, question: Question) {
    return direction === '+' ? this.getNextQuestion(question) : this.getPreviousQuestion(question);
  }

  /** Opens groups of actions, one level deep: of each, the first whose conditions hold. */
  filterConditionalActions(list: QuizAction[] = []) {
    return list.flatMap((action) => {
      if (action.action !== 'actionGroup' && action.action !== 'ifElseActionGroup') return [action];
      const groups = action.action === 'actionGroup' ? [action.params] : (action.params.actionGroups ?? []);
      return groups.find(({ conditions }) => this.checkAnyConditions(conditions))?.actions ?? [];
    });
  }
}
