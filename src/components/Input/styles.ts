/*
 * Holds the looks shared by the input, its label and its error line, built from design tokens. The
 * box style is a plain object that other components can spread, and one error color serves border,
 * label and message.
 */
import { StyleSheet } from 'react-native';

import {
  ColorAlpha,
  Colors,
  fonts,
  HALF_SIZE_WIDTH,
  INPUT_HORIZONTAL_SEPARATION,
  spacing,
  textStyles,
} from '@/components/tokens';

/**
 * Appends an alpha suffix to a hex color: '#d10022' with 'cc' gives '#d10022cc', where cc is 204
 * of 255, or 80 percent.
 */
export const errorColor = `${Colors.feedbackColor1}${ColorAlpha[80]}`;

/** The box of an input; a dropdown looks the same. */
export const inputStyle = {
  ...StyleSheet.flatten(textStyles.P1),
  lineHeight: 21,
  borderWidth: 1,
  borderColor: Colors.uiColor6,
  borderRadius: 4,
  paddingHorizontal: INPUT_HORIZONTAL_SEPARATION,
  paddingTop: spacing.xl,
  paddingBottom: spacing['4xs'],
  color: Colors.textColor2,
} as const;

/**
 * inputActive and hasError set the same property, so the later one in the field's style list wins:
 * the error.
 */
export const styles = StyleSheet.create({
  container: { marginBottom: 8, overflow: 'hidden' },
  input: inputStyle,
  halfSize: { width: HALF_SIZE_WIDTH },
  inputActive: { borderColor: Colors.textColor2 },
  hasError: { borderColor: errorColor },
  disabled: { color: Colors.uiColor6 },
  /** Leaves room for the button. */
  withAction: { paddingRight: 100 },
});

/**
 * Raised, the label spans 7 to 17 from the top; typed text must start below that.
 */
export const labelStyles = StyleSheet.create({
  /** In line with the field's text, which stands inside a border. */
  container: {
    position: 'absolute',
    left: INPUT_HORIZONTAL_SEPARATION + 1,
    right: INPUT_HORIZONTAL_SEPARATION + 1,
    pointerEvents: 'none',
  },
  resting: { top: 13 },
  raised: { top: 7 },
  placeholder: {
    color: Colors.uiColor6,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: 16,
    lineHeight: 22,
  },
  label: {
    color: Colors.textColor2,
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    textTransform: 'uppercase',
    fontSize: 8,
    lineHeight: 10,
  },
  error: { color: errorColor },
  disabled: { color: Colors.uiColor6 },
});
