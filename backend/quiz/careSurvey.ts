import type { QuizFlow } from '@/data/records/quizFlow';

import { question, swatch, whenComplete } from './flowParts';

/** A few questions about hair care. They are kept apart from the color quiz's answers. */
export const careSurvey: QuizFlow = {
  key: 'care_survey',
  saveAsSurvey: true,
  surveyKey: 'care_survey',
  questions: [
    question('fading', 'radio-list', 'How does your color look after <b>four weeks</b>?', 'Fading', {
      image: {
        url: '/site/pictures/before/chestnut-brown-5n.svg',
        questionHint: 'Faded color',
        imageHint: 'Faded color looks flat along the lengths.',
      },
      requireContinue: true,
      answers: [
        { value: 'fresh', text: 'As <i>fresh</i> as on day one' },
        { value: 'faded', text: 'A little faded' },
        { value: 'other', text: 'Something else', additionalText: { required: true } },
      ],
    }),
    question('routine', 'multi-select', 'What is part of your routine?', 'Routine', {
      type: 'checkbox',
      skippable: true,
      hint: 'None of these? Just press <b>Next</b>.',
      answers: [
        { value: 'mask', text: 'A weekly mask' },
        { value: 'gloss', text: 'Gloss between colors' },
        { value: 'heat', text: 'Styling with heat' },
      ],
    }),
    question('shine', 'circle-swatches', 'Which shine do you love?', 'Shine', {
      answers: [
        swatch('brown-golden', '<span>Warm</span><br>like honey'),
        swatch('brown-ash', '<span>Cool</span><br>like smoke'),
      ],
    }),
  ],
  ...whenComplete('DONE', [{ action: 'url', params: { url: '/shop' } }]),
};
