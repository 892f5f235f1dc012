import { StyleSheet } from 'react-native';

import { ColorAlpha, Colors, spacing } from '@/components/tokens';

export const SELECTED_BACKGROUND = `${Colors.ctaColor1}${ColorAlpha[10]}`;

export const bookingStyles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: Colors.uiColor11 },
  whitePage: { flex: 1, backgroundColor: Colors.uiColor1 },
  /** Of a scrolling column of cards. */
  cards: { padding: spacing.lg, gap: spacing.lg },
  upperCase: { textTransform: 'uppercase' },
  selected: { borderColor: Colors.ctaColor1, backgroundColor: SELECTED_BACKGROUND },
  rule: { height: 1, backgroundColor: Colors.uiColor5 },
});

/** A large button with a date below its title, which is not put into capitals. */
export const twoLineButton = {
  large: true,
  style: { paddingVertical: spacing.xs, gap: spacing['5xs'] },
  textStyle: { textTransform: 'none' },
} as const;
