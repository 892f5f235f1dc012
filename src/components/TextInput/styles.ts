/*
 * Styles shared by the input's box, its field and its floating placeholder.
 */
import { StyleSheet } from 'react-native';

import { borderRadius, spacing } from '@/components/tokens';

/**
 * The placeholder's left equals the box's padding, so it lines up with the typed text. It ignores
 * touches, which would otherwise miss the field beneath.
 */
export const textInputStyles = StyleSheet.create({
  wrapper: {
    borderRadius: borderRadius.sm,
    borderWidth: 1,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.lg,
    gap: spacing['2xs'],
  },
  /** Moved down a little, out of the caption's way. */
  textInput: { flex: 1, height: '100%', textAlignVertical: 'top', paddingTop: spacing.sm },
  multiline: { paddingTop: spacing.lg },
  placeholder: { position: 'absolute', left: spacing.lg, pointerEvents: 'none' },
});
