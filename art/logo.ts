/*
 * Draws the word mark and a sign of nested strands as SVG text, and places that same sign in a
 * filled square, in a bare one and in a circle. The strands share one gradient, whose id has to
 * match the stroke that names it.
 */
import { linear, picture } from './drawing';
import { lettering } from './lettering';

const VIOLET = '#600057';
const PLUM = '#53284f';

/** The word mark, 130 × 32. */
export const wordMark = () =>
  picture(
    130,
    32,
    lettering('VELMORA', 65, 7.7, { height: 16.5, colour: VIOLET, weight: 1.05, spacing: 3.5 }),
  );

/** The maker's sign: a V of flowing strands, in 100 × 100. */
const sign = () => {
  // part runs from 0 to 1 over the seven strands and draws the arms together: the first goes from
  // x 12 through 47 to 91, the last from 32 through 50 to 74.
  const strands = Array.from({ length: 7 }, (_, strand) => {
    const part = strand / 6;
    const [top, foot, end] = [12 + part * 20, 47 + part * 3, 91 - part * 17];
    return `M${top} 22C${top + 15} ${26 + part * 4} ${foot - 11} ${62 - part * 6} ${foot} ${82 - part * 13}C${foot + 9} ${60 - part * 8} ${end - 24} ${24 + part * 6} ${end} ${20 + part * 4}`;
  });
  return `${linear('sign', [10, 20], [92, 30], [0, '#f6d3e2'], [0.45, '#fff3ea'], [1, '#e0ab66'])}
    <path d="${strands.join('')}" fill="none" stroke="url(#sign)" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/>`;
};

export const appIcon = () => picture(100, 100, `<rect width="100" height="100" fill="${PLUM}"/>${sign()}`);

/** The sign alone, small enough for a launcher that cuts its own shape. */
export const looseSign = () => picture(100, 100, `<g transform="translate(22 22) scale(.56)">${sign()}</g>`);

export const roundLogo = () =>
  picture(
    100,
    100,
    `<circle cx="50" cy="50" r="50" fill="${PLUM}"/><g transform="translate(12 12) scale(.76)">${sign()}</g>`,
  );
