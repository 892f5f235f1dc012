/*
 * Draws a check box or, with `circled`, a radio button, next to a label or to children that
 * replace it. It holds no state: a press hands the caller the value, the wanted state and the
 * label, and the mark changes only when a new `active` comes back. Shared styles give the box its
 * size, and one of two style sheets with the same keys gives it its form.
 */
import type { ReactNode } from 'react';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { CheckIcon } from '@/assets/icons';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

interface RadioButtonProps<Value extends string | number = string | number> {
  active: boolean;
  value?: Value;
  label?: string;
  /**
   * `active` is the state asked for, not the present one. `value` is undefined when the button was
   * given none.
   */
  onValueChange: (value: Value | undefined, active: boolean, label?: string) => void;
  /** Takes the label's place on screen, not in what is read out. */
  children?: ReactNode;
  disabled?: boolean;
  /** A round radio button in place of a check box. */
  circled?: boolean;
  style?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
}

/**
 * `memo` does not keep the type parameter, so the exported constant is cast back to the type of
 * this function.
 */
function PlainRadioButton<Value extends string | number>({
  active,
  value,
  label,
  onValueChange,
  children,
  disabled = false,
  circled = false,
  style,
  checkboxStyle,
}: RadioButtonProps<Value>) {
  // An active button reports `false`, also when it is `circled`. A caller that wants one of
  // several to stay chosen has to ignore that argument, as `RadioButtonList` does.
  const toggle = () => !disabled && onValueChange(value, !active, label);
  // Both sheets must offer `row`, `box` and `active`, since the markup reads these keys without
  // asking which form it has.
  const form = circled ? circle : square;

  return (
    <TouchableOpacity
      accessibilityRole={circled ? 'radio' : 'checkbox'}
      aria-checked={active}
      accessibilityLabel={`${label ?? ''} ${strings.COMMON.radioButton}`.trim()}
      accessibilityHint={strings.COMMON.radioButtonHint}
      disabled={disabled}
      hitSlop={4}
      onPress={toggle}
      style={[styles.row, form.row, style]}
    >
      <View
        style={[styles.box, form.box, active && form.active, checkboxStyle, disabled && styles.disabledBox]}
      >
        {active && circled && <View style={styles.dot} />}
        {active && !circled && <Image aria-hidden isLocalSvg source={CheckIcon} style={styles.check} />}
      </View>
      {children ?? (
        <Text aria-hidden style={styles.label}>
          {label}
        </Text>
      )}
    </TouchableOpacity>
  );
}

/** A check box or a radio button with its label. The caller keeps the state. */
export const RadioButton = memo(PlainRadioButton) as typeof PlainRadioButton;

/**
 * `disabledBox` is applied last, so a disabled box turns grey-out colour `uiColor5` even when it
 * is active or has a `checkboxStyle` background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: {
    width: 16,
    height: 16,
    marginRight: spacing['2xs'],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.uiColor6,
    backgroundColor: Colors.uiColor1,
  },
  disabledBox: { backgroundColor: Colors.uiColor5 },
  check: { width: 12, height: 12, tintColor: Colors.uiColor1 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.ctaColor2 },
  label: { flexShrink: 1 },
});

/**
 * An active square is filled, and the check mark lies on it in `uiColor1`, the colour of an empty
 * box.
 */
const square = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: 6 },
  box: { borderRadius: 4 },
  active: { backgroundColor: Colors.ctaColor2, borderColor: Colors.ctaColor2 },
});

/**
 * The radius of 8 is half the box's 16, which makes it round. `active` is empty because the dot
 * alone marks it.
 */
const circle = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingTop: 12, paddingBottom: 10 },
  box: { borderRadius: 8, marginTop: 4 },
  active: {},
});
