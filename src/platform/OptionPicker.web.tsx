import { Picker } from '@react-native-picker/picker';

import type { OptionPickerProps } from './OptionPicker';
import { OS } from './os';

/** Where the browser acts as an iPhone, the list stands open like a wheel. */
const shape = OS === 'ios' ? { size: 6 } : {};

export const OptionPicker = ({
  labels,
  selectedIndex,
  onSelect,
  accessibilityHint: _,
  // A browser's own list has its role already.
  role: _role,
  ...rest
}: OptionPickerProps) => (
  <Picker
    {...rest}
    {...shape}
    selectedValue={selectedIndex}
    onValueChange={(_value, index) => onSelect(index)}
  >
    {labels.map((label, index) => (
      <Picker.Item key={index} label={label} value={index} />
    ))}
  </Picker>
);
