import type { AccessibilityRole, GestureResponderEvent, TouchableOpacityProps } from 'react-native';
import { TouchableOpacity as NativeTouchableOpacity } from 'react-native';

import { DEFAULT_OPACITY } from '@/components/tokens';
import { pressedByEnter } from '@/platform/enterKey';

export function TouchableOpacity(props: TouchableOpacityProps) {
  const { role = props.accessibilityRole, disabled, onPress } = props;
  return (
    <NativeTouchableOpacity
      activeOpacity={DEFAULT_OPACITY}
      // On phones this control overlooks `role`.
      accessibilityRole={props.role as AccessibilityRole}
      {...(role === 'link' && !disabled && pressedByEnter(() => onPress?.({} as GestureResponderEvent)))}
      {...props}
    />
  );
}
