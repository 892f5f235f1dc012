import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Chevron } from '@/components/Chevron';
import { Error, Label } from '@/components/Input';
import { TextField } from '@/components/TextField';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { OptionPicker } from '@/platform/OptionPicker';
import { IS_IOS } from '@/text/constants';
import { strings } from '@/text/strings';

import { OptionSheet } from './OptionSheet';
import { getStyles } from './styles';

export interface DropdownProps<Value extends string | number> {
  items: { label: string; value: Value; key?: string | number }[];
  value?: Value | null;
  /** Shown while there is no value. */
  defaultValue?: Value | null;
  /** Gets null when the placeholder is picked. */
  onChange?: (value: Value | null) => void;
  placeholder?: { label?: string; value?: Value | null };
  label?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  error?: string | string[];
  halfSize?: boolean;
  /** Takes the place of the box's own style. */
  inputContainerStyle?: TextStyle;
  placeholderStyles?: TextStyle;
  /** Leaves out the error line and its room. */
  disableError?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Dropdown<Value extends string | number>({
  items,
  value,
  defaultValue,
  onChange,
  placeholder,
  label = '',
  accessibilityLabel,
  accessibilityHint = strings.DROPDOWN.accessibilityHint,
  testID,
  error,
  halfSize = false,
  inputContainerStyle,
  placeholderStyles,
  disableError = false,
  style,
}: DropdownProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  /** On an iPhone, where the wheel stands before it is confirmed. */
  const [movedTo, setMovedTo] = useState<number>();
  const styles = getStyles(label);
  const hasError = !!error?.length;
  /** The picker speaks for the whole control. */
  const description = {
    accessibilityLabel: accessibilityLabel || `${label} ${strings.COMMON.dropdown}`,
    accessibilityHint,
  };

  const shownValue = value || defaultValue;
  const isChosen = items.some((item) => item.value === shownValue);
  const emptyOption = { label: placeholder?.label ?? '', value: placeholder?.value ?? null };
  // Without an empty option the system would show the first one as chosen, and picking it would change nothing.
  const options = placeholder?.label || !isChosen ? [emptyOption, ...items] : items;
  const selectedIndex = isChosen ? options.findIndex((option) => option.value === shownValue) : 0;

  const labels = options.map((option) => option.label);
  const shownIndex = movedTo ?? selectedIndex;

  const open = () => setOpen(true);
  const close = () => {
    setOpen(false);
    setMovedTo(undefined);
  };
  const choose = (index: number) => {
    if (index !== selectedIndex) onChange?.(options[index]?.value ?? null);
  };

  return (
    <View testID={testID} style={style}>
      {label !== '' && (
        <Label active isEmpty text={label} showingError={false} style={styles.label} testID="label" />
      )}
      <View>
        <TextField
          aria-hidden
          focusable={false}
          editable={false}
          value={options[shownIndex]?.label}
          style={[
            inputContainerStyle && Object.keys(inputContainerStyle).length
              ? inputContainerStyle
              : styles.input,
            halfSize && styles.halfSize,
            isOpen && styles.focused,
            hasError && styles.errorInput,
            !isChosen && [styles.pickerSelectStylePlaceholder, placeholderStyles],
          ]}
        />
        <View style={styles.iconContainer}>
          <Chevron direction={IS_IOS && isOpen ? 'up' : 'down'} />
        </View>
        {IS_IOS ? (
          <>
            <TouchableOpacity
              {...description}
              accessibilityRole="button"
              accessibilityValue={{ text: labels[shownIndex] }}
              onPress={open}
              style={styles.picker}
            />
            <OptionSheet
              {...description}
              labels={labels}
              selectedIndex={shownIndex}
              onSelect={setMovedTo}
              isOpen={isOpen}
              onClose={close}
              onDone={() => {
                choose(shownIndex);
                close();
              }}
            />
          </>
        ) : (
          <OptionPicker
            {...description}
            labels={labels}
            selectedIndex={selectedIndex}
            onSelect={choose}
            onFocus={open}
            onBlur={close}
            style={styles.picker}
          />
        )}
      </View>
      {!disableError && <Error error={error} showingError={hasError} />}
    </View>
  );
}
