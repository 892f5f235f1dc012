/*
 * Builds the text styles from a font, a size and a line height. The names of the variants are
 * derived from the same table, so a new row there becomes both a style and an allowed TextVariant.
 */
import type { TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { Colors } from './colors';

export const fonts = {
  PRIMARY_FONT_REGULAR: 'Averta-Regular',
  PRIMARY_FONT_BOLD: 'Averta-Bold',
  PRIMARY_FONT_LIGHT: 'Averta-Light',
  KAPRA_FONT_MEDIUM: 'KapraNeue-Medium',
  KAPRA_FONT_LIGHT: 'KapraNeuePro-XtrLight',
  PISTILLI_FONT_REGULAR: 'Pistilli',
} as const;

/**
 * Takes the font first and returns a function for the sizes: bold(16, 19) is Averta-Bold at 16
 * with lines of 19. Without a second number the font's own line height applies.
 */
const face =
  (fontFamily: string) =>
  (fontSize: number, lineHeight?: number): TextStyle => ({ fontFamily, fontSize, lineHeight });
const regular = face(fonts.PRIMARY_FONT_REGULAR);
const bold = face(fonts.PRIMARY_FONT_BOLD);
const display = face(fonts.KAPRA_FONT_MEDIUM);

/** The variants of `Text`. The size is the table's, not what a name suggests: H2 is smaller than H2_B. */
const variants = {
  H1: bold(32, 38),
  H1_KAPRA: display(64, 100),
  H2: bold(16, 19),
  H2_R: regular(24, 29),
  H2_B: bold(24, 29),
  H2_KAPRA: display(36, 43),
  H3: bold(12, 14),
  H3_KAPRA: display(32, 32),
  H4_KAPRA: display(26, 32),
  LABEL: bold(8, 10),
  P0: regular(24, 24),
  P1: regular(16, 24),
  P1_B: bold(16, 24),
  P1_B_KAPRA: display(16, 24),
  P1_SLH: regular(16, 19),
  P2: regular(12, 14),
  P2_B: bold(12, 14),
  P2_B_KAPRA: { ...display(14), fontWeight: 'bold' } as TextStyle,
  P2_SLH: regular(12, 20),
  P2_SLH_B: bold(12, 20),
  P3: regular(14, 24),
  P3_KAPRA: display(14),
  P3_B: bold(14, 24),
  P3_B_SLH: bold(14, 19),
  P3_SLH: regular(14, 19),
};

/**
 * Leaves out base, which is added to the sheet only and sets just the colour.
 */
export type TextVariant = keyof typeof variants;

export const textStyles = StyleSheet.create({ base: { color: Colors.textColor1 }, ...variants });
