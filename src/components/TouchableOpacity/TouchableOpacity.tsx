import type { AccessibilityRole, GestureResponderEvent, TouchableOpacityProps } from 'react-native';
import { TouchableOpacity as NativeTouchableOpacity } from 'react-native';

import { DEFAULT_OPACITY } from '@/components/tokens';
import { pressedByEnter } from '@/platform/enterKey';
import { toggledBySpace } from '@/platform/spaceKey';

/** The keys that a browser's user expects of a role, where the toolkit doesn't give them. */
const KEYS: Partial<Record<string, (press: () => void) => object>> = {
  link: pressedByEnter,
  radio: toggledBySpace,
  checkbox: toggledBySpace,
};

export function TouchableOpacity(props: TouchableOpacityProps) {
  const { role = props.accessibilityRole, disabled, onPress } = props;
  return (
    <NativeTouchableOpacity
      activeOpacity={DEFAULT_OPACITY}
      // On phones this control overlooks `role`.
      accessibilityRole={props.role as AccessibilityRole}
      {...(role && !disabled && KEYS[role]?.(() => onPress?.({} as GestureResponderEvent)))}
      {...props}
    />
  );
}
