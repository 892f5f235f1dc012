import { Picker } from '@react-native-picker/picker';
import type { StyleProp, TextStyle, ViewProps } from 'react-native';

export interface OptionPickerProps extends Omit<ViewProps, 'style' | 'onFocus' | 'onBlur'> {
  labels: string[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<TextStyle>;
}

/** The system's list of options: a wheel on iPhones, a list that opens on a tap elsewhere. */
export const OptionPicker = ({ labels, selectedIndex, onSelect, ...rest }: OptionPickerProps) => (
  <Picker {...rest} selectedValue={selectedIndex} onValueChange={(_, index) => onSelect(index)}>
    {labels.map((label, index) => (
      <Picker.Item key={index} label={label} value={index} />
    ))}
  </Picker>
);
