import { mix } from './drawing';

/** Natural hair colour by level, 1 black to 10 lightest blond. */
const LEVELS = [
  '#17120f',
  '#1f1713',
  '#2b1e17',
  '#3d291d',
  '#523626',
  '#6b472f',
  '#8a5f3c',
  '#a97c4e',
  '#c69c6a',
  '#dcbc8c',
  '#e8cfa6',
];

/** What a letter of a shade's code adds to the natural colour, and how much. */
const REFLECTS: Record<string, readonly [colour: string, part: number]> = {
  N: ['#7a5a3c', 0],
  A: ['#6f6a66', 0.22],
  G: ['#c48a2e', 0.24],
  C: ['#b4502a', 0.34],
  R: ['#a5231c', 0.46],
  M: ['#7c2a22', 0.34],
  V: ['#6a2350', 0.42],
  B: ['#c9a777', 0.2],
  P: ['#d8cfc4', 0.3],
  T: ['#9a8468', 0.25],
  K: ['#dd8c98', 0.62],
};

/** Words in names of shades: a level, or how they change it, and letters of a code. */
const WORDS: Record<string, readonly [level: number, letters?: string]> = {
  black: [1],
  ebony: [1.5],
  cocoa: [3.6],
  brunette: [4.4],
  brown: [4.8],
  red: [5, 'R'],
  copper: [6, 'C'],
  caramel: [6.6, 'G'],
  smoke: [7, 'AA'],
  rose: [7.6, 'K'],
  blond: [8.6],
  clear: [10, 'P'],
};
const CHANGES: typeof WORDS = {
  dark: [-1.6],
  light: [1.3],
  ash: [0, 'A'],
  gold: [0, 'G'],
  mahogany: [0, 'M'],
};

const coded = (level: number, letters: string) => {
  const held = Math.min(10, Math.max(1, level));
  const natural = mix(LEVELS[Math.floor(held)]!, LEVELS[Math.ceil(held)]!, held % 1);
  return [...letters.toUpperCase()].slice(0, 3).reduce((colour, letter, at) => {
    const [reflect, part] = REFLECTS[letter] ?? REFLECTS.N!;
    return mix(colour, reflect, part / (at + 1));
  }, natural);
};

/** A shade's code at the end of a text: "5NN", or "chestnut-brown-5n". */
export const shadeCode = (text: string) => text.match(/(?:^|[-_ ])(\d{1,2}(?:\.\d)?)([a-z]*)$/i);

/** The colour that a text names: "5NN", "a5231c", "honey-blonde-7g", "light_brown". */
export function colourIn(text: string) {
  if (/^[0-9a-f]{6}$/i.test(text)) return `#${text.toLowerCase()}`;
  const code = shadeCode(text);
  if (code) return coded(Number(code[1]), code[2]!);
  const said = (words: typeof WORDS) =>
    Object.keys(words).flatMap((word) => (text.toLowerCase().includes(word) ? [words[word]!] : []));
  const [named, changes] = [said(WORDS), said(CHANGES)];
  if (!named.length) return undefined;
  const level = named.reduce((sum, [one]) => sum + one, 0) / named.length;
  return coded(
    changes.reduce((sum, [change]) => sum + change, level),
    [...named, ...changes].map(([, letters = '']) => letters).join(''),
  );
}

export const hairColour = (text: string) => colourIn(text) ?? LEVELS[5]!;
