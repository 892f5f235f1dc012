import type { FlowQuestion, QuizAction, QuizCondition, QuizFlow } from '@/data/records/quizFlow';

/** One required question with one answer, unless told otherwise. */
export const question = (
  key: string,
  displayType: string,
  text: string,
  shortText: string,
  special: Partial<FlowQuestion>,
): FlowQuestion => ({
  key,
  type: 'radio',
  displayType,
  text,
  shortText,
  required: true,
  presentationConditions: [],
  completionActions: [],
  ...special,
});

export const answered = (key: string, op: string, value: string): QuizCondition => ({
  condition: 'answer',
  params: { key, op, value },
});
const quizComplete: QuizCondition = { condition: 'quizComplete', params: { value: true } };

export const swatch = (value: string, text: string, group?: string) => ({
  value,
  text,
  group,
  image: { url: `/site/pictures/swatch/${value}.svg`, alt_text: text },
});

/** Leads from each answer to the first missing one, and at last to a button that runs the actions. */
export const whenComplete = (
  buttonText: string,
  actions: QuizAction[],
): Omit<QuizFlow, 'key' | 'questions'> => ({
  forEach: [{ action: 'scrollToFirstMissing', params: {} }],
  completionButton: {
    text: buttonText,
    hideDefault: true,
    hideConditions: [quizComplete],
    disabledDefault: true,
    disabledConditions: [quizComplete],
  },
  // The condition keeps an incomplete quiz from running them.
  complete: [{ action: 'actionGroup', params: { conditions: [quizComplete], actions } }],
});
