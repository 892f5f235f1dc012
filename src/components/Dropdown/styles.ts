import { StyleSheet } from 'react-native';

import { errorColor, inputStyle } from '@/components/Input';
import {
  Colors,
  fonts,
  HALF_SIZE_WIDTH,
  INPUT_HORIZONTAL_SEPARATION,
  responsiveValue,
} from '@/components/tokens';

/** Two dropdowns side by side leave little room for their texts on the smallest phones. */
const room = responsiveValue({
  sm: { icon: 32, left: 12, fontSize: 14 },
  md: { icon: 44, left: INPUT_HORIZONTAL_SEPARATION, fontSize: inputStyle.fontSize },
  lg: { icon: 44, left: INPUT_HORIZONTAL_SEPARATION, fontSize: inputStyle.fontSize },
});

const styles = StyleSheet.create({
  pickerSelectStylePlaceholder: { fontFamily: fonts.PRIMARY_FONT_REGULAR, color: Colors.uiColor6 },
  input: { ...inputStyle, fontSize: room.fontSize, paddingLeft: room.left, paddingRight: room.icon - 8 },
  label: { left: room.left + 1 },
  /** Without a label above it, the text stands in the middle of the box. */
  withoutLabel: { height: 47, paddingTop: 0, paddingBottom: 0 },
  focused: { borderColor: Colors.textColor2 },
  errorInput: { borderColor: errorColor },
  halfSize: { width: HALF_SIZE_WIDTH },
  iconContainer: {
    position: 'absolute',
    right: 0,
    height: '100%',
    width: room.icon,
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
