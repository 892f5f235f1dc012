import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { spacing } from '@/components/tokens';

/** The content of a sheet. It may pass under the system's bar, and ends clear of it. */
export function SheetScrollView({ contentContainerStyle, ...rest }: ScrollViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[contentContainerStyle, { paddingBottom: Math.max(bottom, spacing.lg) }]}
      {...rest}
    />
  );
}
