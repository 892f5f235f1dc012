import { memo } from 'react';
import type { ColorValue } from 'react-native';

import type { ImageSource } from '@/components/Image';
import { Image } from '@/components/Image';

/** The bar draws each icon twice, and all of them again at each move. */
export const TabIcon = memo(function TabIcon({ color, source }: { color: ColorValue; source: ImageSource }) {
  return <Image source={source} style={{ width: 20, height: 20, tintColor: color }} />;
});
