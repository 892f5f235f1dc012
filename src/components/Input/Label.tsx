/*
 * Draws an input's label over its box, choosing place, size and color from flags the input passes.
 * It ignores touches, so a press on it reaches the field beneath.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Text } from '@/components/Text';

import { labelStyles } from './styles';

interface LabelProps {
  text: string;
  active: boolean;
  showingError: boolean;
  isEmpty: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Rests inside an empty box like a placeholder, and sits small at its top edge otherwise. */
export function Label({
  text,
  active,
  showingError,
  isEmpty,
  disabled = false,
  style,
  testID = '',
}: LabelProps) {
  // Focus, a value or a visible error each raise the label, so an untyped field with an error
  // shows it raised even without focus.
  const isResting = isEmpty && !active && !showingError;
  return (
    <View style={[labelStyles.container, isResting ? labelStyles.resting : labelStyles.raised, style]}>
      <Text
        accessible={false}
        numberOfLines={1}
        testID={testID}
        style={[
          isResting ? labelStyles.placeholder : labelStyles.label,
          showingError && labelStyles.error,
          disabled && labelStyles.disabled,
        ]}
      >
        {text}
      </Text>
    </View>
  );
}
