import type { Answer } from '../engine/questions';

/** The rows of swatches, by title. Whole numbers come first, as in any record; swatches without a group come last. */
export function swatchGroupsOf(answers: Answer[]): [title: string, answers: Answer[]][] {
  const groups: Record<string, Answer[]> = Object.create(null);
  for (const answer of answers) (groups[answer.group ?? ''] ??= []).push(answer);
  const { '': loose, ...titled } = groups;
  return [...Object.entries(titled), ...(loose ? Object.entries({ '': loose }) : [])];
}
