/*
 * Draws banners and a background for the memberships as SVG text. The two banner functions look a
 * tier up in one table, then layer a gradient, a ribbon of hair, the badge and the words; the
 * offer and its background bring their own colours. Badges have currentColor replaced before they
 * are put in, since a picture that stands alone has no surrounding text colour to inherit.
 */
import { badges } from './badges';
import { ribbon } from './banners';
import { inset, linear, picture } from './drawing';
import { lettering } from './lettering';

/**
 * badge is a key into badges and not a drawing. colours run from the top left corner to the bottom
 * right, and hair tints the ribbon.
 */
type Tier = { name: string; badge: keyof typeof badges; colours: readonly [string, string]; hair: string };

/**
 * satisfies checks the entries without widening the table, so its keys stay a union of four names
 * and tierBanner accepts no other.
 */
const TIERS = {
  plus: {
    name: 'PLENIVO PLUS',
    badge: 'PlenivoPlusOutline',
    colours: ['#6b2d63', '#41273b'],
    hair: '#c4559f',
  },
  pro: { name: 'PLENIVO PRO', badge: 'ProOutline', colours: ['#846da8', '#4a3a63'], hair: '#b9a2dc' },
  proPlus: {
    name: 'PLENIVO PRO PLUS',
    badge: 'ProPlusOutline',
    colours: ['#3a2d4a', '#1d1426'],
    hair: '#c9954e',
  },
  colorPlus: {
    name: 'PLENIVO COLOR+',
    badge: 'PlenivoColorPlusOutline',
    colours: ['#a23a5c', '#5c1c3c'],
    hair: '#e08a5a',
  },
} satisfies Record<string, Tier>;

/** The banner at the top of a membership, 375 × 96. */
export function tierBanner(tier: keyof typeof TIERS) {
  const { name, badge, colours, hair } = TIERS[tier];
  // The mask lets the hair fade in between x 205 and 320, which keeps it away from the badge and
  // the start of the name. Badge and name come after the hair because later shapes paint over
  // earlier ones.
  return picture(
    375,
    96,
    `${linear('back', [0, 0], [375, 96], [0, colours[0]], [1, colours[1]])}<rect width="375" height="96" fill="url(#back)"/>
    ${linear('fade', [205, 0], [320, 0], [0, '#fff', 0], [1, '#fff'])}<mask id="mask"><rect width="375" height="96" fill="url(#fade)"/></mask>
    <g mask="url(#mask)"><g transform="translate(150 -22)">${ribbon('hair', 250, 130, hair, 3, 260)}</g></g>
    ${inset(badges[badge]!.replaceAll('currentColor', '#fbeee2'), 18, 30, 36)}
    ${lettering(name, 66, 42, { height: 12, colour: '#fbeee2', weight: 1, spacing: 3, from: 'start' })}`,
  );
}

/** Behind the name and price of the salon membership, 375 × 131: quiet enough for dark text. */
export const offerBackground = () =>
  picture(
    375,
    131,
    `${linear('back', [0, 0], [375, 131], [0, '#fbf3ee'], [1, '#ecd6dc'])}<rect width="375" height="131" fill="url(#back)"/>
    <g opacity=".3" transform="translate(0 20)">${ribbon('hair', 375, 120, '#d9a9b4', 5, 300)}</g>`,
  );

/** The same offer in one picture, 375 × 293. */
export const offer = () =>
  picture(
    375,
    293,
    `${linear('back', [0, 0], [375, 293], [0, '#4b3a60'], [1, '#1d1426'])}<rect width="375" height="293" fill="url(#back)"/>
    <g transform="translate(0 146)">${ribbon('hair', 375, 150, '#c9954e', 3, 420)}</g>
    ${inset(badges.ProPlusOutline!.replaceAll('currentColor', '#f3d9a8'), 160, 34, 54)}
    ${lettering('PLENIVO PRO+', 187, 108, { height: 24, colour: '#fbeee2', weight: 0.9, spacing: 3.6 })}
    ${lettering('SALON MEMBERSHIP', 187, 148, { height: 7, colour: '#f3d9a8', weight: 1, spacing: 4.5 })}`,
  );

/**
 * Holds a line for both tiers that upsellBanner can end up with; letting a third one through there
 * means adding its pitch here.
 */
const PITCHES = { plus: 'FREE SHIPPING ALL YEAR', proPlus: 'ROOTS AS OFTEN AS YOU LIKE' };

/** Advertises a membership, 375 × 125. */
export function upsellBanner(asked: string) {
  // Takes free text: 'proPlus' stays, and anything else, even 'pro' or 'colorPlus', becomes
  // 'plus'. Both tables below therefore have an entry for the result.
  const tier = asked === 'proPlus' ? asked : 'plus';
  const { name, badge, colours, hair } = TIERS[tier];
  // Shared by the two lines that start at the left. as const keeps 'start' a literal type instead
  // of a plain string. The button's words go without it, being centred on x 68, the middle of a
  // button that starts at 20 and is 96 wide.
  const ink = { colour: '#fbeee2', weight: 1, from: 'start' } as const;
  return picture(
    375,
    125,
    `${linear('back', [0, 0], [375, 125], [0, colours[0]], [1, colours[1]])}<rect width="375" height="125" fill="url(#back)"/>
    ${linear('fade', [215, 0], [330, 0], [0, '#fff', 0], [1, '#fff'])}<mask id="mask"><rect width="375" height="125" fill="url(#fade)"/></mask>
    <g mask="url(#mask)"><g transform="translate(150 -14)">${ribbon('hair', 250, 150, hair, 3, 260)}</g></g>
    ${inset(badges[badge]!.replaceAll('currentColor', '#fbeee2'), 18, 18, 30)}
    ${lettering(name, 56, 27, { ...ink, height: 12, spacing: 3 })}
    ${lettering(PITCHES[tier], 21, 61, { ...ink, height: 8, spacing: 3 })}
    <rect x="20" y="84" width="96" height="24" rx="12" fill="#fbeee2"/>
    ${lettering('JOIN NOW', 68, 92, { height: 8, colour: colours[1], weight: 1.3, spacing: 3 })}`,
  );
}
