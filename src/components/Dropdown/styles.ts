import { StyleSheet } from 'react-native';

import { errorColor, halfSizeWidth, inputStyle } from '@/components/Input';
import { Colors, fonts } from '@/components/tokens';

const ICON_WIDTH = 44;

const styles = StyleSheet.create({
  pickerSelectStylePlaceholder: { fontFamily: fonts.PRIMARY_FONT_REGULAR, color: Colors.uiColor6 },
  input: { ...inputStyle, paddingRight: ICON_WIDTH },
  /** Without a label above it, the text stands in the middle of the box. */
  withoutLabel: { height: 50, paddingTop: 0, paddingBottom: 0 },
  focused: { borderColor: Colors.textColor2 },
  errorInput: { borderColor: errorColor },
  halfSize: { width: halfSizeWidth },
  iconContainer: {
    position: 'absolute',
    right: 0,
    height: '100%',
    width: ICON_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  /** Lies over the box and takes its taps. */
  picker: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', opacity: 0 },
});

export const getStyles = (label?: string) => ({
  ...styles,
  input: [styles.input, !label && styles.withoutLabel],
});
