/*
 * Defines the color quiz and works out what its answers lead to. The questions store their answers
 * under their keys, and the functions below read those keys: hair_color narrows the shades, from
 * which tonePictures shows the tones on offer and bestShade chooses one product code. isQuizDone
 * guards that choice, and answerTexts translates stored values back into the words of the
 * questions. Keys and values are plain strings, so questions, shades and functions have to be
 * changed together.
 */
import type { QuizFlow } from '@/data/records/quizFlow';

import { careSurvey } from './careSurvey';
import { answered, question, swatch, whenComplete } from './flowParts';

const BRUNETTES = 'Black & brown';
const LIGHTER = 'Blonde & red';

/**
 * The values of hair_color, hair_shade and hair_tone are matched with color, depth and tone in
 * shades, so a value renamed here alone would no longer match. frequency has to remain the last
 * question, because isQuizDone looks at nothing else. Its values are numbers above 0 and therefore
 * count as answered. The answer no_gray is used twice: it decides whether color_resistant_grays is
 * required, and bestShade tests for it.
 */
const colorAdvisor: QuizFlow = {
  key: 'advisor_v2',
  questions: [
    question('natural_hair_color', 'swatches', 'What is your natural hair color?', 'Natural color', {
      hint: 'Look at your roots in daylight.',
      answers: [
        swatch('black', 'Black', BRUNETTES),
        swatch('dark_brown', 'Dark brown', BRUNETTES),
        swatch('medium_brown', 'Medium brown', BRUNETTES),
        swatch('light_brown', 'Light brown', BRUNETTES),
        swatch('dark_blonde', 'Dark blonde', LIGHTER),
        swatch('light_blonde', 'Light blonde', LIGHTER),
        swatch('red', 'Red', LIGHTER),
      ],
    }),
    question('hair_color', 'swatches', 'Which color would you love to wear?', 'Color you want', {
      answers: [
        swatch('black', 'Black'),
        swatch('brown', 'Brown'),
        swatch('blonde', 'Blonde'),
        swatch('red', 'Red'),
      ],
    }),
    question('hair_shade', 'circle-options', 'How deep should it be?', 'Depth', {
      presentationConditions: [{ textOverride: 'How deep should your {{answers.hair_color}} be?' }],
      answers: [
        { value: 'dark', text: 'Dark' },
        { value: 'medium', text: 'Medium' },
        { value: 'light', text: 'Light' },
      ],
    }),
    question('gray_quantity', 'radio-list', 'How much gray do you have?', 'Grays', {
      answers: [
        { value: 'no_gray', text: 'No gray' },
        { value: 'less_than_50', text: 'Less than half' },
        { value: 'more_than_50', text: 'More than half' },
        { value: 'all', text: 'All gray' },
      ],
    }),
    question('color_resistant_grays', 'compare-two', 'Do your grays resist color?', 'Resistant grays', {
      required: -1,
      requireConditions: [answered('gray_quantity', '!=', 'no_gray')],
      hint: 'Resistant grays show again after a few washes.',
      answers: [
        { value: 'yes', text: 'Yes, they come back soon' },
        { value: 'no', text: 'No, color holds well' },
      ],
    }),
    question('hair_tone', 'radio-blocks', 'Which tone do you like best?', 'Tone', {
      answers: [
        { value: 'neutral', text: 'Neutral' },
        { value: 'ash', text: 'Ash' },
        { value: 'golden', text: 'Golden' },
        { value: 'copper', text: 'Copper' },
        { value: 'mahogany', text: 'Mahogany' },
      ],
    }),
    question('hair_goals', 'multi-select', 'What should your new color do for you?', 'Hair goals', {
      type: 'checkbox',
      minRequired: 1,
      maxAllowed: 3,
      answers: [
        { value: 'cover_grays', text: 'Cover my grays' },
        { value: 'more_shine', text: 'Add shine' },
        { value: 'richer_color', text: 'Deepen my color' },
        { value: 'define_curls', text: 'Bring out my curls' },
        { value: 'less_damage', text: 'Be kind to my hair' },
      ],
    }),
    question('hair_texture', 'radio-list', 'How does your hair fall?', 'Texture', {
      presentationConditions: [
        { conditions: [answered('hair_goals', '=', 'define_curls')], hide: ['straight'] },
      ],
      answers: [
        { value: 'straight', text: 'Straight' },
        { value: 'wavy', text: 'Wavy' },
        { value: 'curly', text: 'Curly' },
        { value: 'coily', text: 'Coily' },
      ],
    }),
    question('notes', 'short-text', 'What should our colorists know about your hair?', 'Notes', {
      type: 'short-text',
      minRequired: 3,
      hint: 'For example past colors, allergies or treatments.',
    }),
    question('frequency', 'dropdown', 'How often do you color your hair?', 'Frequency', {
      dataType: 'number',
      answers: [4, 6, 8, 12].map((weeks) => ({ value: weeks, text: `Every ${weeks} weeks` })),
    }),
  ],
  ...whenComplete('SEE MY MATCH', [
    { action: 'saveRecommendations', params: {} },
    { action: 'url', params: { url: '/shop' } },
  ]),
};

/**
 * Searched by key, where the first match wins, so keys must differ. A flow's saveAsSurvey decides
 * where its answers are saved: careSurvey has it and goes among the surveys, while colorAdvisor
 * fills the profile's main answers.
 */
export const quizFlows = [colorAdvisor, careSurvey];

/** The shades on sale. Which tones a color comes in and the best match follow from them. */
const shades = [
  { color: 'black', depth: 'dark', tone: 'neutral', code: 'onyx-black-1n' },
  { color: 'brown', depth: 'dark', tone: 'neutral', code: 'espresso-brown-3n' },
  { color: 'brown', depth: 'dark', tone: 'mahogany', code: 'mahogany-brown-4rm' },
  { color: 'brown', depth: 'medium', tone: 'neutral', code: 'chestnut-brown-5n' },
  { color: 'brown', depth: 'medium', tone: 'ash', code: 'truffle-brown-5a' },
  { color: 'brown', depth: 'light', tone: 'neutral', code: 'hazelnut-brown-6n' },
  { color: 'red', depth: 'dark', tone: 'mahogany', code: 'rosewood-5r' },
  { color: 'red', depth: 'light', tone: 'copper', code: 'copperleaf-6c' },
  { color: 'blonde', depth: 'dark', tone: 'golden', code: 'honey-blonde-7g' },
  { color: 'blonde', depth: 'medium', tone: 'neutral', code: 'sandstone-blonde-8n' },
  { color: 'blonde', depth: 'light', tone: 'neutral', code: 'linen-blonde-9n' },
];

/**
 * Values are unknown because their form depends on the question: a string for hair_color, a number
 * for frequency, an array for hair_goals. answerTexts wraps and flattens them to treat one and
 * many alike, so two goals become 'Cover my grays, Add shine'. It compares strictly: 6 gives
 * 'Every 6 weeks', the string '6' an empty text.
 */
type Answers = Record<string, unknown>;

/**
 * Empty when hair_color is not answered or unknown. A color can list a tone several times, once
 * for each depth; in tonePictures these fall together under one key, so the five brown shades give
 * three pictures: neutral, mahogany and ash.
 */
const shadesOf = ({ hair_color }: Answers) => shades.filter(({ color }) => color === hair_color);

/** A picture of each tone that the wanted color comes in. */
export const tonePictures = (answers: Answers): Record<string, string> =>
  Object.fromEntries(
    shadesOf(answers).map(({ color, tone }) => [tone, `/site/pictures/swatch/${color}-${tone}.svg`]),
  );

/** Code of the shade that suits a finished quiz best: the tone counts more than the depth. */
export function bestShade(answers: Answers) {
  // Comes before the rule for reds, so that an unfinished quiz gets no suggestion even if its
  // color and gray answers are already there.
  if (!isQuizDone(answers)) return undefined;
  // With no gray to cover, a red needn't be permanent.
  if (answers.hair_color === 'red' && answers.gray_quantity === 'no_gray') return 'glintly-copper';
  // Scores from 0 to 3. With 2 for the tone and 1 for the depth, a matching tone beats a matching
  // depth: for light ash brown, truffle-brown-5a gets 2 and hazelnut-brown-6n gets 1.
  const likeness = ({ tone, depth }: (typeof shades)[number]) =>
    (tone === answers.hair_tone ? 2 : 0) + (depth === answers.hair_shade ? 1 : 0);
  // filter has made a new array, so sorting in place leaves shades in its order. That order
  // matters, because the sort is stable and the earlier shade wins a tie: a red in ash and medium
  // scores 0 twice and becomes rosewood-5r. The answers in doneQuiz give chestnut-brown-5n with 3,
  // ahead of espresso and hazelnut with 2 each. A color without shades gives undefined.
  return shadesOf(answers).sort((one, other) => likeness(other) - likeness(one))[0]?.code;
}

/** What a customer who has done the quiz told us. */
export const doneQuiz: Answers = {
  natural_hair_color: 'medium_brown',
  hair_color: 'brown',
  hair_shade: 'medium',
  gray_quantity: 'less_than_50',
  color_resistant_grays: 'no',
  hair_tone: 'neutral',
  hair_goals: ['cover_grays', 'more_shine'],
  hair_texture: 'wavy',
  additionalText: { notes: 'I usually color at home.' },
  frequency: 6,
};

/** Questions open one by one, so whoever answered the last has answered all. */
export const isQuizDone = ({ frequency }: Answers) => Boolean(frequency);

/** The answers in the words that the customer chose them by. */
export const answerTexts = (answers: Answers): Record<string, string> =>
  Object.fromEntries(
    colorAdvisor.questions
      .filter(({ key }) => answers[key])
      .map(({ key, answers: offered = [] }) => [
        key,
        offered
          .filter(({ value }) => [answers[key]].flat().includes(value))
          .map(({ text }) => text)
          .join(', '),
      ]),
  );
