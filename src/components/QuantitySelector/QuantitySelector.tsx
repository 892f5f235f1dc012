/*
 * Shows a quantity and lets the customer pick another from a list that starts at 1. The number on
 * screen is the local choice, or `defaultValue` when there is none, and both kinds of picker hand
 * their picks to `choose`. Without iOS a pick is reported at once; on iOS it stays local until
 * Done. A reported choice remains on screen until the caller passes another `defaultValue` or
 * turns `resetToDefaultValue` on.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { OptionSheet } from '@/components/Dropdown';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { OptionPicker } from '@/platform/OptionPicker';
import { IS_IOS } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.COMMON;

export interface QuantitySelectorProps {
  /** Gets another quantity once the customer has settled on it. */
  onChange: (quantity: number) => void;
  /** The quantity now in force. */
  defaultValue?: number;
  /**
   * The highest quantity on offer, unless the one shown is already higher.
   */
  max?: number;
  label?: string;
  disabled?: boolean;
  /** Drops a choice that did not come into force. */
  resetToDefaultValue?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export function QuantitySelector({
  onChange,
  defaultValue = 1,
  max = 4,
  label = texts.quantityLabel,
  disabled = false,
  resetToDefaultValue = false,
  testID = testIds.quantitySelector,
  style,
}: QuantitySelectorProps) {
  // Turns the chevron and, on iOS, opens the sheet. Elsewhere the picker's focus and blur set it.
  const [isOpen, setOpen] = useState(false);
  /** Shown until the caller brings it into force. */
  const [chosen, setChosen] = useState<number>();
  const quantity = chosen ?? defaultValue;

  // The props last dealt with. Comparing them during render makes React render again before an
  // outdated choice reaches the screen. `setSeen` has to run on each difference, or the condition
  // would stay true and the render would repeat without end.
  const [seen, setSeen] = useState({ defaultValue, resetToDefaultValue });
  const isOtherDefault = defaultValue !== seen.defaultValue;
  if (isOtherDefault || resetToDefaultValue !== seen.resetToDefaultValue) {
    setSeen({ defaultValue, resetToDefaultValue });
    // Turning the flag off only updates `seen`. With 4 chosen over a default of 2, flag to false
    // keeps 4, flag to true shows 2, and a new default of 1 shows 1.
    if (isOtherDefault || resetToDefaultValue) setChosen(undefined);
  }

  // With `max` 4 and a quantity of 6 there are six labels and `selectedIndex` is 5. A list of four
  // would leave that index outside it.
  const picker = {
    // A bag may hold more of a product than can be chosen now.
    labels: Array.from({ length: Math.max(max, quantity) }, (_, index) => String(index + 1)),
    selectedIndex: quantity - 1,
    accessibilityLabel: strings.formatString(texts.quantityPickerAccessibilityLabel, quantity),
    accessibilityHint: texts.quantityHint,
  };
  // Indexes count from 0, so index 2 means a quantity of 3. The comparison is with the number
  // shown, not with the default, so a customer on iOS can turn from 4 back to a default of 2.
  const choose = (index: number) => {
    if (index + 1 === quantity) return;
    setChosen(index + 1);
    if (!IS_IOS) onChange(index + 1);
  };

  return (
    <View
      testID={testID}
      role="group"
      accessibilityLabel={strings.formatString(texts.quantityAccessibilityLabel, quantity)}
      accessibilityHint={texts.quantityHint}
      style={[styles.row, style]}
    >
      <Text type="P2" color={Colors.textColor3}>
        {label}
      </Text>
      <View style={styles.row}>
        <Text type="P1_B">{quantity}</Text>
        {!disabled && <Chevron size={18} direction={isOpen ? 'up' : 'down'} />}
        {!disabled && !IS_IOS && (
          <OptionPicker
            {...picker}
            role="combobox"
            onSelect={choose}
            onFocus={() => setOpen(true)}
            onBlur={() => setOpen(false)}
            style={styles.picker}
          />
        )}
        {!disabled && IS_IOS && (
          <>
            <TouchableOpacity
              role="combobox"
              aria-expanded={isOpen}
              accessibilityLabel={picker.accessibilityLabel}
              accessibilityHint={picker.accessibilityHint}
              onPress={() => setOpen(true)}
              style={styles.picker}
            />
            <OptionSheet
              {...picker}
              onSelect={choose}
              isOpen={isOpen}
              onClose={() => {
                setOpen(false);
                // Forgets what was turned to, so the number falls back to `defaultValue` and
                // nothing is reported.
                setChosen(undefined);
              }}
              onDone={() => {
                setOpen(false);
                // Compared with the quantity in force, so turning from 2 to 3 and back to 2
                // reports nothing. `chosen` is kept here, else the old number would show until the
                // caller catches up.
                if (quantity !== defaultValue) onChange(quantity);
              }}
            />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing['2xs'], minHeight: 44 },
  /** Lies over number and chevron and takes their taps. */
  picker: { position: 'absolute', top: 0, left: -10, right: -10, height: '100%', opacity: 0 },
});
