/** Split at blanks and punctuation, where a capital follows a small letter, and between letters and digits. */
export const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? [];

/** "gray_amount" as "Gray Amount". */
export const startCase = (text: string) =>
  wordsOf(text)
    .map((word) => word[0]!.toUpperCase() + word.slice(1))
    .join(' ');
