export const Colors = {
  brandColor1: '#53284f',
  brandColor2: '#735e73',
  brandColor3: '#41273b',
  brandColor4: '#b666a9',
  brandColor5: '#58456d',
  brandColor6: '#846da8',
  brandColor7: '#8e8abc',
  /** Calls to action. */
  ctaColor1: '#911885',
  /** Secondary actions. */
  ctaColor2: '#600057',
  ctaColor3: '#bfbfbf',
  ctaColor4: '#853585',
  ctaColor5: '#4d0046',
  /** Errors. */
  feedbackColor1: '#d10022',
  feedbackColor2: '#ffdede',
  feedbackColor3: '#d7f0e6',
  vimoColor1: '#434343',
  vimoColor2: '#485b60',
  vimoColor3: '#656565',
  vimoColor4: '#f3f3f3',
  textColor1: '#343434',
  textColor2: '#434343',
  /** Muted texts. */
  textColor3: '#7e7e7e',
  textColor4: '#666666',
  uiColor1: '#ffffff',
  uiColor2: '#fbfbfb',
  uiColor3: '#f7f7f8',
  uiColor4: '#eaeaea',
  /** Borders and dividers. */
  uiColor5: '#e0e0e0',
  /** Disabled states. */
  uiColor6: '#a9a9a9',
  uiColor7: '#ae9faa',
  uiColor8: '#d0c8cd',
  uiColor9: '#000000',
  uiColor10: '#e5dee5',
  /** Background of screens. */
  uiColor11: '#f7f3f2',
  uiColor12: '#F8EEF7',
  black4: '#777777',
  black20: '#A5A5A5',
} as const;

export const AppColors = {
  paleBlue: '#e6eef6',
  mapWater: '#c9d6ea',
  sandWhite: '#ede9da',
  /** Amounts that lower a total. */
  moneyGreen: '#85bb65',
  statusGreen: '#6A9561',
  brandColor: '#3A2D4A',
  pinkBg: '#DFCFDE',
} as const;

/** Suffixes that make a colour translucent, by percent: `${Colors.ctaColor1}${ColorAlpha[10]}`. */
export const ColorAlpha = {
  5: '0D',
  10: '1a',
  15: '26',
  20: '33',
  30: '4d',
  40: '66',
  50: '80',
  60: '99',
  70: 'b3',
  80: 'cc',
  90: 'e6',
} as const;
