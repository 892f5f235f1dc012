import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { spacing } from '@/components/tokens';

/** The content of a step, which ends clear of the device's lower edge. */
export function StepScrollView({
  contentContainerStyle,
  ...props
}: ComponentProps<typeof ScrollView> & { ref?: React.Ref<ScrollView> }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: bottom + spacing.lg }]}
      {...props}
    />
  );
}
