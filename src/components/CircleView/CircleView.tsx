import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';
import { View } from 'react-native';

import { containerStyles } from '@/components/tokens';

type CircleViewProps = PropsWithChildren<{ radius: number; color: ColorValue }>;

export function CircleView({ radius, color, children }: CircleViewProps) {
  const circle = { width: 2 * radius, height: 2 * radius, borderRadius: radius, backgroundColor: color };
  return <View style={[containerStyles.centerContainer, circle]}>{children}</View>;
}
