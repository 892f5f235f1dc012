import { isMissing } from './values';

const DISPLAY_MODES = ['answered', 'all', 'single'] as const;

const defaults = {
  customerId: null as number | null,
  /** Its "#" becomes the number. */
  questionNumberFormat: '#',
  urlParams: {} as Record<string, string>,
  prefillData: {} as Record<string, unknown>,
  cookies: {} as Record<string, string>,
  /** Variant by experiment: "A" where none is given. */
  experiments: {} as Record<string, string>,
  /** "answered" opens the questions one by one, "all" shows them together, "single" moves by `goInDirection`. */
  displayMode: 'answered' as (typeof DISPLAY_MODES)[number],
  /** Shows everything at once and plainly, for changing single answers. */
  quickEdit: false,
  noQuestionNumber: false,
  noTracking: false,
  noScrolling: false,
  noAnimate: false,
  noRedirect: false,
  noQuestionText: false,
  noButtons: false,
  noContinueButtons: false,
  /** Starts without the saved answers. */
  noHistory: false,
  noSurveyHistory: false,
  noHintText: false,
  noCheckAllText: false,
  noBorder: false,
  /** Saves only by the action `saveQuiz`. */
  noAutoSave: false,
  /** Keeps a chosen answer that is no longer offered. */
  noNullifyAnswers: false,
  noAutoAdvanceForMultiSelect: false,
  autoAdvanceToNextInsteadOfFirstMissing: false,
};

export type QuizConfig = typeof defaults;
export type QuizOptions = { [Name in keyof QuizConfig]?: QuizConfig[Name] | null };

const QUICK_EDIT = {
  displayMode: 'all',
  noHintText: true,
  noQuestionNumber: true,
  noAnimate: true,
  noCheckAllText: true,
  noButtons: true,
  noScrolling: true,
  noRedirect: true,
} as const;

/** Options that are missing keep their defaults. */
export function configFrom(options: QuizOptions): QuizConfig {
  const given = Object.entries(options).filter(([, value]) => !isMissing(value));
  const config: QuizConfig = { ...defaults, ...Object.fromEntries(given) };
  return {
    ...config,
    displayMode: DISPLAY_MODES.includes(config.displayMode) ? config.displayMode : 'answered',
    noScrolling: config.noScrolling || config.urlParams.noScrolling === 'true',
    ...(config.quickEdit && QUICK_EDIT),
  };
}
