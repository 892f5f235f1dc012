/** Texts of the quizzes and of the color quiz's result. */
export const quiz = {
  QUIZ: {
    goToNextQuestion: 'Go to next question',
    answersAccessibilityLabel: 'Answers',
    frequencyDropdownAccessibilityLabel: 'Frequency options',
    swatchOptionAccessibilityLabel: 'Option {0}',
    completionButtonHint: 'Finish quiz - See your perfect match',
    addAResponse: 'Add a response',
  },
  QUIZ_SWATCH_ANSWER: { enlargeTitle: 'ENLARGE', enlargePhotoScreenTitle: 'SELECT COLOR', select: 'Select' },
  QUIZ_DROPDOWN_ANSWER: { placeholder: 'Select Frequency' },
  QUIZ_RESULTS_MODAL: {
    title: 'YOUR PERFECT SHADE',
    colorKitSubtitle: 'Your permanent hair color match is...',
    glintlySubtitle: 'Your demi-permanent hair color match is...',
    loadingText: 'Matching you with your\nperfect shade...',
    shopNowButton: 'SHOP NOW',
    shopNowButtonAccessibilityLabel: 'Go to the best match product',
    shopNowButtonAccessibilityHint: 'Go to your best match product to buy it',
    maybeLater: 'MAYBE LATER',
    maybeLaterAccessibilityLabel: 'Close modal',
    maybeLaterAccessibilityHint: 'Close modal and go back to dashboard',
    viewAccessibilityLabel: 'Quiz results modal',
  },
};
