import { View } from 'react-native';

import { spacing } from '@/components/tokens';

/** An empty square between two siblings. */
export const Spacing = ({ space }: { space: keyof typeof spacing }) => (
  <View style={{ width: spacing[space], height: spacing[space] }} />
);
