/*
 * Composes the membership badges as SVG text when the module loads. Each badge stacks a seal, a
 * sign drawn around the origin and, for the plus tiers, a small cross, in a box of 61 by 61 whose
 * middle is 30.5. The fill chooses both the seal and the colour of what lies on it.
 */
import { round } from './drawing';

/** The tiers' badges: one seal, a sign for each tier, with or without fill. */
const SIGNS = {
  spark: 'M0-17C1.6-5.5 5.5-1.6 17 0 5.5 1.6 1.6 5.5 0 17-1.6 5.5-5.5 1.6-17 0-5.5-1.6-1.6-5.5 0-17Z',
  drop: 'M0-17C6.5-9 11-3 11 4A11 11 0 0 1-11 4C-11-3-6.5-9 0-17Z',
  crown: 'M-14 10-17-8-7 0 0-13 7 0 17-8 14 10Z',
};

/** Six soft corners. */
const SEAL =
  'M24.7 2.7a11 11 0 0 1 11 0L51.5 11.9a11 11 0 0 1 5.5 9.5V39.6a11 11 0 0 1-5.5 9.5L35.7 58.3a11 11 0 0 1-11 0L9 49.1a11 11 0 0 1-5.5-9.5V21.4A11 11 0 0 1 9 11.9Z';

/**
 * Without a fill the badge is an outline.
 */
type Badge = { sign: keyof typeof SIGNS; plus?: boolean; fill?: 'currentColor' | 'plum' };

/** Shrunk towards the middle. */
const scaled = (scale: number) =>
  `translate(${round(30.5 * (1 - scale))} ${round(30.5 * (1 - scale))}) scale(${scale})`;

/**
 * Plum lays a lighter seal at 0.86 over a dark one, which leaves a rim. The outline is shrunk to
 * 0.93 because half of its stroke falls outside the path: at full size the top, near 1.2, would
 * lose part of a stroke 3.6 wide at the edge of the box.
 */
const seals = {
  currentColor: `<path d="${SEAL}" fill="currentColor"/>`,
  // No gradient: browsers lose one whose first use on a page is hidden.
  plum: `<path d="${SEAL}" fill="#53284f"/><path transform="${scaled(0.86)}" d="${SEAL}" fill="#a63f8c"/>`,
  outline: `<path transform="${scaled(0.93)}" d="${SEAL}" fill="none" stroke="currentColor" stroke-width="3.6"/>`,
};

function badge({ sign, plus = false, fill }: Badge) {
  // White stands out on a filled seal; an outline takes the colour of the surrounding text for its
  // sign too.
  const colour = fill ? '#fff' : 'currentColor';
  // A plus needs room at the top right, around 44.5 and 19, so the sign moves left and down and is
  // drawn at 0.85 of its size.
  const [x, y] = plus ? [27, 32] : [30.5, 30.5];
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="61" height="61" viewBox="0 0 61 61" fill="none">',
    seals[fill ?? 'outline'],
    `<path transform="translate(${x} ${y})${plus ? ' scale(.85)' : ''}" d="${SIGNS[sign]}" fill="${colour}" stroke="${colour}" stroke-width="1.5" stroke-linejoin="round"/>`,
    plus
      ? `<path d="M44.5 13.5v11M39 19h11" stroke="${colour}" stroke-width="3.2" stroke-linecap="round"/>`
      : '',
    '</svg>',
  ].join('');
}

export const badges: Record<string, string> = {
  PlenivoColorPlus: badge({ sign: 'drop', plus: true, fill: 'currentColor' }),
  PlenivoColorPlusOutline: badge({ sign: 'drop', plus: true }),
  PlenivoPlus: badge({ sign: 'drop', fill: 'plum' }),
  PlenivoPlusOutline: badge({ sign: 'drop' }),
  PremierOutline: badge({ sign: 'crown' }),
  Pro: badge({ sign: 'spark', fill: 'currentColor' }),
  ProOutline: badge({ sign: 'spark' }),
  ProPlus: badge({ sign: 'spark', plus: true, fill: 'currentColor' }),
  ProPlusOutline: badge({ sign: 'spark', plus: true }),
};
