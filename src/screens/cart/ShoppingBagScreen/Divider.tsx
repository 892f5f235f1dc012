import { View } from 'react-native';

import { Colors } from '@/components/tokens';

export const Divider = ({ height }: { height: number }) => (
  <View style={{ height, backgroundColor: Colors.uiColor10 }} />
);
