import type { ReactElement } from 'react';
import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Pager, useAutoPlay } from '@/components/Pager';

interface BannerSliderProps {
  /** Seconds between two automatic moves. */
  autoplayTimeout: number;
  renderComponent: () => ReactElement[];
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** One slide at a time. After the last comes the first again. */
export function BannerSlider({ autoplayTimeout, renderComponent, width, style }: BannerSliderProps) {
  const slides = useMemo(() => renderComponent(), [renderComponent]);
  const pages = useAutoPlay({ pageCount: slides.length, interval: autoplayTimeout * 1000, loop: true });
  return <Pager {...pages} pageWidth={width} renderPage={(page) => slides[page]} style={style} />;
}
