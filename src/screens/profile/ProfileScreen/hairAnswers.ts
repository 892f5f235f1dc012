import { strings } from '@/text/strings';

const titles = strings.DASHBOARD.quizResultsOptions;

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The six answers of the hair profile. One that wasn't given is a dash, one that doesn't apply is blank. */
export function hairAnswers(answers: Record<string, unknown> = {}) {
  const textOf = (key: string) => (answers[key] === undefined ? '-' : String(answers[key] ?? ''));
  const goals = answers.hair_goals ? textOf('hair_goals').split(', ').map(capitalised).join('\n') : '-';
  return [
    { title: titles.naturalHairColor, text: textOf('natural_hair_color') },
    { title: titles.hairTexture, text: textOf('hair_texture') },
    { title: titles.hairColor, text: textOf('hair_color') },
    { title: titles.hairTone, text: textOf('hair_tone') },
    { title: titles.hairGoals, text: goals },
    { title: titles.grayQuantity, text: textOf('gray_quantity') },
  ];
}
