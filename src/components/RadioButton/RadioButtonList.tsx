/*
 * Draws options as circled buttons and marks the one whose value equals `value`; the caller keeps
 * the choice.
 */
import { View } from 'react-native';

import { Error } from '@/components/Input';

import { RadioButton } from './RadioButton';

interface RadioButtonListProps<Value extends string | number> {
  data: { value: Value; label: string }[];
  value?: Value | null;
  error?: string | string[];
  onValueChange: (value: Value) => void;
}

/**
 * Values serve as keys, so they must differ. Pressing the marked item reports its value again. An
 * empty error draws nothing.
 */
export const RadioButtonList = <Value extends string | number>({
  data,
  value,
  error,
  onValueChange,
}: RadioButtonListProps<Value>) => (
  <View accessibilityRole="radiogroup">
    {data.map((item) => (
      <RadioButton
        circled
        key={item.value}
        label={item.label}
        active={item.value === value}
        onValueChange={() => onValueChange(item.value)}
      />
    ))}
    {error?.length ? <Error error={error} /> : null}
  </View>
);
