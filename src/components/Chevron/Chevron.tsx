import type { ColorValue } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Image } from '@/components/Image';
import { Colors } from '@/components/tokens';

const TURNS = { right: '0deg', down: '90deg', up: '-90deg', left: '180deg' };

type ChevronProps = { direction: keyof typeof TURNS; size?: number; color?: ColorValue };

export const Chevron = ({ direction, size = 24, color = Colors.ctaColor1 }: ChevronProps) => (
  <Image
    isLocalSvg
    source={svgIcons.CHEVRON_RIGHT}
    style={{
      width: size / 2,
      height: size,
      tintColor: color,
      transform: [{ rotate: TURNS[direction] }],
    }}
  />
);
