import type { ComponentProps } from 'react';

import { Pager } from '@/components/Pager';
import { SCREEN_WIDTH } from '@/components/tokens';

export interface Picture {
  uri: string;
}

type PicturePagerProps = Pick<
  ComponentProps<typeof Pager>,
  'index' | 'onIndexChange' | 'style' | 'renderPage'
> & {
  images: Picture[];
  width?: number;
};

/** Pages as wide as the screen, or as told, of which only the neighbours of the shown one load their pictures. */
export const PicturePager = ({ images, width = SCREEN_WIDTH, ...pager }: PicturePagerProps) => (
  <Pager {...pager} pageCount={images.length} pageWidth={width} reach={1} />
);
