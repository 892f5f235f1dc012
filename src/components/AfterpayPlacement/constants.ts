/**
 * Holds the colours, names and intro texts that the Afterpay components share. The logo compares
 * and looks up these same strings, so a changed value must change there too.
 */
const COLORS = { BLACK: '#000000', WHITE: '#ffffff', MINT: '#b2fce4' } as const;

/** What Afterpay allows of its name and logo. */
export const AFTERPAY_CONSTANTS = {
  COLORS,
  LOGO_TYPES: { BADGE: 'badge', LOCKUP: 'lockup', COMPACT_BADGE: 'compact-badge' },
  BADGE_THEMES: {
    BLACK_ON_MINT: 'black-on-mint',
    MINT_ON_BLACK: 'mint-on-black',
    WHITE_ON_BLACK: 'white-on-black',
    BLACK_ON_WHITE: 'black-on-white',
  },
  LOCKUP_THEMES: { BLACK: 'black', WHITE: 'white', MINT: 'mint' },
  INTRO_TEXTS: ['Or', 'or', 'Pay in', 'pay in', 'Pay', 'pay', 'In', 'in'],
} as const;
