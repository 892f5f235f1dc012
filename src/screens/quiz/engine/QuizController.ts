import type { QuizSave, SavedQuizAnswers } from '@/data/api/operations/quiz';
import type { QuizAction, QuizFlow } from '@/data/records/quizFlow';

import { QuizState } from './QuizState';
import type { Direction } from './QuizState';
import { SaveQueue } from './SaveQueue';
import { actions, isInitialLoadAllowed } from './actions';
import type { Action } from './actions';
import type { QuizOptions } from './config';
import { offerFirstContinueButton, reofferContinueButton, updateContinueButton } from './continueButton';
import { updateHairToneOptions } from './hairTone';
import { INERT_SERVICE } from './owner';
import type { QuizMethods, QuizRequests } from './owner';
import { presentationOf } from './presentation';
import { pressGuard } from './pressGuard';
import { getCheckAllText, shuffledAnswers } from './questions';
import type { Question } from './questions';
import { copyOf, isMissing, ownField } from './values';

type FollowUp = () => void;
const nothing = () => {};

/**
 * Runs a quiz from the back end's description. It draws nothing and changes its state in place: whoever owns it renders
 * after each call and each callback.
 */
export class QuizController extends QuizState {
  private readonly savedAnswers: SavedQuizAnswers;
  private readonly saves = new SaveQueue(() => this.save(), {
    onSaved: () => this.methods.onCustomerAnswersPersisted?.(copyOf(this.answers)),
    onFailed: () => this.methods.notify?.('error', "We're sorry something went wrong.", 0),
  });
  /** The newest request for the possible tones; tells whether their question shows. */
  hairTones?: Promise<boolean | undefined>;
  /** Whether she has turned back while it runs. */
  hasLeftTones = () => false;
  /** Her way through the questions until she turns back. What she has answered on it leads nowhere from then on. */
  private way = { isLeft: false };
  private isFinishing = false;
  private readonly mayFinish = pressGuard();
  private readonly mayMove = pressGuard();

  constructor(
    options: QuizOptions,
    /** The owner may replace a callback at any time. */
    readonly methods: QuizMethods,
    flow: QuizFlow,
    savedAnswers?: SavedQuizAnswers | null,
    readonly service: QuizRequests = INERT_SERVICE,
  ) {
    const saved = copyOf(savedAnswers ?? {});
    super(options, flow, saved);
    this.savedAnswers = saved;
    this.initializeQuiz();
  }

  private initializeQuiz() {
    const { config, flowState, quiz } = this;
    if (quiz.saveAsSurvey && !config.noSurveyHistory)
      Object.assign(this.answers, ownField(this.surveys, quiz.surveyKey ?? ''));
    if (config.noHistory) this.answers = {};
    flowState.textInput = this.answers.additionalText ?? {};

    quiz.questions.forEach((question, index) => this.initializeQuestion(question, index));
    this.handlePresentationConditions();
    this.isQuizComplete();
    const first = this.getFirstMissingQuestion() ?? flowState.lastVisible;
    if (first) this.setCurrentQuestion(first);

    updateHairToneOptions(this, () => {
      for (const action of quiz.initializeActions ?? [])
        this.performActions(this.filterConditionalActions([action]));
      flowState.initialLoad = false;
      flowState.loaded = true;
    });
    actions.track(this, { eventName: 'Viewed Quiz', includeQuizType: true });
  }

  private initializeQuestion(question: Question, index: number) {
    const { config } = this;
    question.answers ??= [];
    if (config.displayMode === 'all') question.displayType = 'minimal';
    question._visible = this.shouldQuestionBeVisible(question);
    question._key = `${question.key}-${index}`;
    question._showCheckAllText = question.type === 'checkbox' && !config.noCheckAllText;
    question._checkAllText = getCheckAllText(question);
    question._incompleteAnswer = false;
    if (question._visible) this.flowState.lastVisible = question;
    this.prepareAdditionalText(question);
    if (question.randomizeAnswers) question.answers = shuffledAnswers(question.answers);
    const { text, hint, answers } = question;
    question._defaults = { text, hint, answers: answers.map((answer) => ({ ...answer })) };
    offerFirstContinueButton(this, question);
  }

  // Presentation

  /** Brings all questions up to date with the answers. */
  handlePresentationConditions() {
    let visibleCount = 0;
    for (const question of this.quiz.questions) {
      const wasVisible = question._visible;
      question._visible = this.shouldQuestionBeVisible(question);
      if (question._visible) {
        this.handlePresentationConditionsForQuestion(question);
        visibleCount += 1;
        if (!this.config.noQuestionNumber) {
          question._number = visibleCount;
          question._numberLabel = this.getQuestionNumberLabel(visibleCount);
        }
      } else if (wasVisible && !question._skipped) {
        this.clearAnswer([question.key]);
      }
    }
    this.updateCompletionButton();
  }

  private updateCompletionButton() {
    const { completionButton } = this.quiz;
    if (!completionButton) return;
    completionButton._visible = this.CompletionButtonVisible();
    completionButton._disabled = this.CompleteButtonDisabled();
  }

  handlePresentationConditionsForQuestion(question: Question) {
    if (!question.presentationConditions) return;
    const { answers, hint, isChosenHidden, kept, text } = presentationOf(this, question);
    if (isChosenHidden && !this.config.noNullifyAnswers) {
      this.clearAnswer([question.key]);
      if (kept.length) this.answers[question.key] = kept;
      this.handlePresentationConditionsForQuestion(question);
      return;
    }
    if (this.config.displayMode === 'all') this.startList(question);
    question.text = text;
    question.hint = hint;
    question.answers = answers;
    this.markAnswers(question);
    updateContinueButton(this, question);
  }

  private markAnswers(question: Question) {
    if (!question.presentationConditions) return;
    for (const answer of question.answers) {
      answer._selected = this.isAnswerSelected(question, answer.value);
      answer._disabled = !answer._selected && this.maxAllowedReached(question);
    }
  }

  /** Shows the field for typed text that belongs to the question or to its chosen answer. */
  prepareAdditionalText(question: Question) {
    const value = ownField(this.flowState.textInput, question.key) ?? null;
    if (question.type === 'short-text') {
      const { placeholder } = question;
      question._additionalText = { placeholder, required: this.isQuestionRequired(question), value };
    } else if (question._visible && question.answers.length) {
      question._additionalText = question.answers.find(
        (answer) => answer.additionalText && this.isAnswerSelected(question, answer.value),
      )?.additionalText;
      if (question._additionalText) question._additionalText.value = value;
    }
  }

  // Answers

  /** Chooses an answer; where several may be chosen, a second time takes it back. */
  setAnswer(question: Question, value: unknown, followUp: FollowUp = nothing) {
    const { key, type } = question;
    if (type === 'checkbox' || type === 'image-upload') {
      if (!this.toggleAnswer(question, value)) return;
    } else {
      this.answers[key] = type === 'short-text' ? String(value ?? '') : value;
    }
    // The customer sees the choice at once, however long it takes to save it.
    this.markAnswers(question);
    this.prepareAdditionalText(question);
    this.isQuizComplete();
    this.answeredChecks(question);
    this.persistQuizAnswers(false, () => {
      if (type === 'image-upload') return;
      if (type === 'checkbox' && question._continueButton) {
        // More may be chosen. After the last question the completion button takes the place of the continue button.
        this.handlePresentationConditionsForQuestion(question);
        this.updateCompletionButton();
        return;
      }
      if (question.requireContinue && question._continueButton) return;
      if (!isMissing(value)) this.checkQuestion(question);
      followUp();
    });
  }

  /** Tells whether anything changed: a full list takes no more. */
  private toggleAnswer(question: Question, value: unknown) {
    const { key, maxAllowed } = question;
    const chosen = this.listOf(question);
    if (chosen.includes(value)) {
      this.answers[key] = chosen.filter((one) => one !== value);
      return true;
    }
    if (maxAllowed && chosen.length >= maxAllowed) return false;
    this.answers[key] = [...chosen, value];
    const isFull = chosen.length + 1 === maxAllowed;
    if (isFull && !this.config.noAutoAdvanceForMultiSelect) this.continueQuestion(question);
    return true;
  }

  private listOf(question: Question): unknown[] {
    const answer = this.answerOf(question);
    return Array.isArray(answer) ? answer : [];
  }

  /** Choosing none of several is an answer too. */
  private startList(question: Question) {
    if (question.type !== 'checkbox' || Array.isArray(this.answerOf(question))) return;
    this.answers[question.key] = [];
    this.leaveUnsaved();
  }

  continueQuestion(question: Question) {
    this.startList(question);
    question._continueButton = this.config.noAutoAdvanceForMultiSelect;
    question._continuing = true;
    this.persistQuizAnswers(false);
    this.handlePresentationConditions();
    this.checkQuestion(question);
  }

  skipQuestion(question: Question) {
    if (!question.skippable) return;
    this.clearAnswer([question.key]);
    question._skipped = true;
    question._continueButton = this.config.noAutoAdvanceForMultiSelect;
    this.handlePresentationConditions();
    this.checkQuestion(question);
  }

  setAdditionalText(question: Question, text: string, followUp: FollowUp = nothing) {
    this.flowState.textInput[question.key] = text;
    this.persistQuizAnswers(false, followUp);
    this.answeredChecks(question);
    this.updateCompletionButton();
  }

  clearAnswer(keys: string[]) {
    for (const key of keys) {
      this.answers[key] = null;
      const question = this.findQuestion(key);
      if (question) reofferContinueButton(this, question);
    }
    this.leaveUnsaved();
    updateHairToneOptions(this);
  }

  answeredChecks(question: Question) {
    const isAnswered = this.isQuestionAnswered(question);
    if (question._missing) question._missing = !isAnswered;
    question._continueButtonDisabled = !isAnswered;
  }

  // Actions

  /** Runs what follows an answer. Which actions those are is decided now, before the first of them changes anything. */
  checkQuestion(question: Question) {
    const list = this.getValidQuestionActions(question);
    updateHairToneOptions(this, (isToneShown) => {
      const moved = isToneShown ? list.findIndex(({ action }) => action === 'scrollToFirstMissing') : -1;
      this.performActions(
        list.filter((_, index) => index !== moved),
        question,
      );
      this.handlePresentationConditions();
    });
  }

  private getValidQuestionActions({ completionActions }: Question) {
    const list = [
      ...this.filterConditionalActions(completionActions),
      ...this.filterConditionalActions(this.quiz.forEach),
    ];
    return this.flowState.initialLoad ? list.filter(({ action }) => isInitialLoadAllowed(action)) : list;
  }

  performActions(list: QuizAction[], question?: Question) {
    for (const { action, params } of list) ownField<Action<any>>(actions, action)?.(this, params, question);
  }

  // Saving

  persistQuizAnswers(isForced: boolean, followUp: FollowUp = nothing) {
    // Even if nothing is sent: the typed texts count as answers from now on.
    this.getPersistPayload();
    if (isForced || !(this.flowState.initialLoad || this.config.noAutoSave)) {
      this.saves.add(this.onThisWay(followUp));
      return;
    }
    this.leaveUnsaved();
    followUp();
  }

  /** The next save carries the change, at the latest that of `finishQuiz`. */
  private leaveUnsaved() {
    if (!this.config.noAutoSave) this.saves.isBehind = true;
  }

  /** Brings the typed texts of the questions that show a field for them into the answers. */
  private getPersistPayload(): QuizSave {
    const { answers, config, flowState, quiz } = this;
    const typed: Record<string, string> = {};
    for (const [key, text] of Object.entries(flowState.textInput)) {
      const field = this.findQuestion(key)?._additionalText;
      if (!field) continue;
      field.value = text;
      typed[key] = text;
    }
    if (Object.keys(typed).length) answers.additionalText = typed;
    this.persistPayload = {
      customerId: config.customerId,
      id: flowState.historyId,
      quizName: quiz.key,
      quizKey: quiz.key,
      answers,
    };
    return this.persistPayload;
  }

  private async save() {
    const { data } = await this.service.persistCustomerAnswers(this.getPersistPayload());
    if (data?.historyId) this.flowState.historyId = data.historyId;
  }

  /** Nothing counts as finished that isn't saved. */
  async finishQuiz() {
    if (this.isFinishing || !this.mayFinish()) return;
    for (const question of this.quiz.questions) this.startList(question);
    this.isFinishing = true;
    const isSettled = await this.settle();
    this.isFinishing = false;
    if (!isSettled) return;

    this.performActions(this.filterConditionalActions(this.quiz.complete));
    if (this.isQuizComplete()) {
      this.methods.onComplete?.({ ...this.savedAnswers, answers: this.answers, surveys: this.surveys });
      return;
    }
    for (const question of this.quiz.questions)
      if (!this.isQuestionAnswered(question)) question._incompleteAnswer = true;
    this.handlePresentationConditions();
    this.methods.onIncomplete?.();
  }

  /** The saves under way, if any. */
  get saving() {
    return this.saves.running;
  }

  /** Saves what is left to save, once it is known which tones are possible. Tells whether everything is saved. */
  private async settle() {
    let awaited;
    do {
      // After a failed save nobody has asked for the tones yet.
      updateHairToneOptions(this);
      awaited = this.hairTones;
      await awaited;
      if (!(await this.saves.settle())) return false;
      // What followed a save may have asked for other tones.
    } while (awaited !== this.hairTones);
    return true;
  }

  // Moving

  get hasTurnedBack() {
    return this.way.isLeft;
  }

  /** Nothing moves her until she goes on. */
  turnBack() {
    this.way.isLeft = true;
  }

  /** For whatever she does next to a question. */
  goOn() {
    if (this.way.isLeft) this.way = { isLeft: false };
  }

  /** What follows an answer late still belongs to the way on which it was given. */
  onThisWay<Args extends unknown[], Result>(follow: (...args: Args) => Result) {
    const { way } = this;
    return (...args: Args) => {
      const present = this.way;
      this.way = way;
      try {
        return follow(...args);
      } finally {
        this.way = present;
      }
    };
  }

  setCurrentQuestion(question: Question) {
    if (this.currentQuestion) this.currentQuestion._currentQuestion = false;
    question._currentQuestion = true;
    this.currentQuestion = question;
    this.flowState.currentQuestionIndex = this.quiz.questions.indexOf(question);
  }

  scrollTo(question: Question) {
    const { displayMode, noScrolling } = this.config;
    if (this.flowState.initialLoad && (displayMode === 'single' || question._number === 1)) return;
    this.setCurrentQuestion(question);
    if (!noScrolling) this.methods.onScrollToQuestion?.(question);
  }

  goInDirection(direction: Direction) {
    const question = this.currentQuestion;
    if (!question || !this.mayMove()) return;
    const target = this.questionInDirection(direction, question);
    if (!target) return;
    this.continueQuestion(question);
    this.setCurrentQuestion(target);
  }
}
