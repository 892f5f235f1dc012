/*
 * Shows the logo at 98 by 24 with a text for screen readers; the caller's style comes last and can
 * change the size.
 */
import type { ImageStyle, StyleProp } from 'react-native';

import violetLogo from '@/assets/logo/violetLogo.webp';
import { Image } from '@/components/Image';
import { testIds } from '@/components/testIds';

export function HeaderLogoTitle({ style }: { style?: StyleProp<ImageStyle> }) {
  return (
    <Image
      source={violetLogo}
      alt="Velmora"
      testID={testIds.HEADER_LOGO_TITLE}
      style={[{ width: 98, height: 24 }, style]}
    />
  );
}
