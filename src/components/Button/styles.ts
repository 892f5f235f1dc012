/*
 * Holds the looks of a button's box and texts as small entries that are meant to be stacked. Each
 * entry sets only what it changes, so the result depends on the order in which Button lists them.
 * The function at the end does the stacking for texts, so that other components can draw theirs
 * alike.
 */
import { StyleSheet } from 'react-native';

import { borderRadius, Colors, spacing } from '@/components/tokens';

/**
 * secondaryDisabled changes only the border's color, so it shows only where an outline has given
 * the border a width. inverseContainer brings its own outline and clears the primary fill.
 */
export const styles = StyleSheet.create({
  common: {
    minHeight: 44,
    minWidth: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.sm,
  },
  primary: { backgroundColor: Colors.ctaColor1, alignSelf: 'flex-start', paddingHorizontal: spacing.lg },
  secondary: { alignSelf: 'flex-start' },
  fullWidth: { paddingVertical: 16.7, alignSelf: 'stretch' },
  secondaryOutline: { borderWidth: 1, borderColor: Colors.ctaColor2 },
  primaryDisabled: { backgroundColor: Colors.uiColor6 },
  secondaryDisabled: { borderColor: Colors.uiColor6 },
  inverseContainer: {
    backgroundColor: 'transparent',
    borderWidth: 1,
    borderColor: Colors.ctaColor2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    marginTop: 16,
  },
  inverseDisabledContainer: { borderColor: Colors.uiColor6 },
  noBorders: { borderWidth: 0 },
  textPrimary: { color: Colors.uiColor1, textTransform: 'uppercase' },
  textSecondary: { color: Colors.ctaColor2, textTransform: 'uppercase' },
  inverseText: { color: Colors.ctaColor2, fontSize: 12 },
  textSecondaryDisabled: { color: Colors.uiColor6 },
  viewSecondaryTitle: { flexDirection: 'row', alignItems: 'center' },
  // No higher than a title, so that loading moves nothing below the button.
  spinner: { marginVertical: -3 },
  loadingSecondary: { marginLeft: 8 },
});

/**
 * A missing flag counts as false. With inverseStyle and disabled set, the text is uppercase from
 * textPrimary, 12 high from inverseText and uiColor6 from the disabled entry. A disabled primary
 * button keeps its text color, as its background changes instead.
 */
type ButtonLook = { secondary?: boolean; inverseStyle?: boolean; disabled?: boolean };

/** How the texts of a button of that look are drawn. */
export const buttonTextStyle = ({ secondary, inverseStyle, disabled }: ButtonLook) => [
  secondary ? styles.textSecondary : styles.textPrimary,
  inverseStyle && styles.inverseText,
  disabled && (secondary || inverseStyle) && styles.textSecondaryDisabled,
];
