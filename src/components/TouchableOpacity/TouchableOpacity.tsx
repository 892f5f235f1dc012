import type { AccessibilityRole, TouchableOpacityProps } from 'react-native';
import { TouchableOpacity as NativeTouchableOpacity } from 'react-native';

import { DEFAULT_OPACITY } from '@/components/tokens';

export function TouchableOpacity(props: TouchableOpacityProps) {
  return (
    <NativeTouchableOpacity
      activeOpacity={DEFAULT_OPACITY}
      // On phones this control overlooks `role`.
      accessibilityRole={props.role as AccessibilityRole}
      {...props}
    />
  );
}
