import type { ColorValue } from 'react-native';

import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';

export function TabIcon({ color, source }: { color: ColorValue; source: ImageSource }) {
  return <Image source={source} style={{ width: 20, height: 20, tintColor: color }} />;
}
