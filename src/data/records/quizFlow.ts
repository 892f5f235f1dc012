/** A quiz as the back end describes it: questions, and the rules and reactions that lead through them. */
export interface QuizFlow {
  key: string;
  questions: FlowQuestion[];
  /** Run one by one when the quiz opens. */
  initializeActions?: QuizAction[];
  /** Run after each question's own `completionActions`. */
  forEach?: QuizAction[];
  /** Run when the customer finishes the quiz. */
  complete?: QuizAction[];
  completionButton?: FlowCompletionButton;
  /** Answers of the survey `surveyKey` go before the saved ones. */
  saveAsSurvey?: boolean;
  surveyKey?: string;
}

export interface FlowQuestion {
  key: string;
  /** "checkbox" and "image-upload" take several values, "short-text" typed text, any other type one value. */
  type: string;
  displayType: string;
  dataType?: string;
  /** -1: required exactly when the `requireConditions` hold. */
  required: boolean | -1;
  requireConditions?: QuizCondition[];
  visible?: boolean;
  hidden?: boolean;
  randomizeAnswers?: boolean;
  answers?: FlowAnswer[];
  text: string;
  hint?: string;
  shortText?: string;
  placeholder?: string;
  image?: { url?: string; questionHint?: string; imageHint?: string };
  /** Fewest values or characters that answer the question. */
  minRequired?: number;
  maxAllowed?: number;
  requireContinue?: boolean;
  buttonText?: string;
  skippable?: boolean;
  /** Without this list, if only an empty one, the question gets no selection marks. */
  presentationConditions?: PresentationCondition[];
  completionActions?: QuizAction[];
}

export type AnswerValue = string | number | boolean;

export interface FlowAnswer {
  value: AnswerValue;
  text: string;
  infoText?: string;
  image?: AnswerImage;
  previewImage?: unknown;
  /** Titles the row of swatches that this one belongs to. */
  group?: string;
  additionalText?: AdditionalText;
}

export interface AnswerImage {
  url: string;
  alt_text: string;
}

/** A field for typed text beside the answers. */
export interface AdditionalText {
  required?: boolean;
  placeholder?: string;
  value?: string | null;
}

/** Changes a question while any of its conditions holds. */
export interface PresentationCondition {
  conditions?: QuizCondition[];
  textOverride?: string;
  hintOverride?: string;
  answerOverrides?: AnswerOverride[];
  /** Values of the answers that are not offered. */
  hide?: AnswerValue[];
}
export type AnswerOverride = Pick<FlowAnswer, 'value'> &
  Partial<Pick<FlowAnswer, 'text' | 'infoText' | 'image'>>;

export interface FlowCompletionButton {
  text: string;
  hideDefault?: boolean;
  hideConditions?: QuizCondition[];
  disabledDefault?: boolean;
  disabledConditions?: QuizCondition[];
}

/** Each kind of condition with its parameters. */
export interface ConditionParams {
  answer: Comparison;
  queryParam: Comparison;
  cookie: Comparison;
  experiment: { experiment: string; variant: string };
  quizComplete: { value: boolean };
  whenVisible: { key: string };
  allRequiredQuestionsVisible: { value: boolean };
  andGroup: { conditions?: QuizCondition[] };
  orGroup: { conditions?: QuizCondition[] };
  quizHasAnyAnswer: { value: boolean };
}
export type ConditionKind = keyof ConditionParams;
export type QuizCondition = {
  [Kind in ConditionKind]: { condition: Kind; params: ConditionParams[Kind] };
}[ConditionKind];

export interface Comparison {
  key: string;
  /** "=" when absent. */
  op?: string;
  value?: unknown;
}

/** Each kind of action with its parameters. */
export interface ActionParams {
  url: { url?: string; query?: string };
  track: {
    eventName: string;
    includeQuestionKey?: boolean;
    includeIndex?: boolean;
    includeAnswers?: boolean;
    includeQuizType?: boolean;
  };
  saveRecommendations: object;
  scrollToNext: object;
  scrollToFirstMissing: object;
  saveQuiz: object;
  highlightAllMissing: object;
  setAnswer: { key: string; value: unknown };
  setAnswerByFormula: { key: string; formula?: FormulaPart[] };
  setAnswerFromSource: { key: string; dataSource: string; sourceKey: string };
  notify: { type: string; message: string; duration: number };
  setCookie: { key: string; value?: string; deleteCookie?: boolean };
  clearAnswer: { keys: string[] };
  finishQuiz: object;
  updateSubscriptionFrequency: { value?: AnswerValue; key?: string };
  saveNPS: { scoreKey: string; invoiceKey: string; commentKey?: string };
  assignCustomerPromo: Record<string, unknown>;
}
export type ActionKind = keyof ActionParams;
export type QuizAction =
  | { [Kind in ActionKind]: { action: Kind; params: ActionParams[Kind] } }[ActionKind]
  | { action: 'actionGroup'; params: ConditionalActions }
  | { action: 'ifElseActionGroup'; params: { actionGroups?: ConditionalActions[] } };

export interface ConditionalActions {
  conditions?: QuizCondition[];
  actions?: QuizAction[];
}

/** Takes the answer of `key`, or a piece of it, and joins it to the result so far by `op`. */
export interface FormulaPart {
  key: string;
  op?: string;
  /** Cut at each ":" and take the piece at `splitIndex`. */
  split?: boolean;
  splitIndex?: number;
  /** Take the match at `regExIndex`. */
  regEx?: string;
  regExIndex?: number;
}
