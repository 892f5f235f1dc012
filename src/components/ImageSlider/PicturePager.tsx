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
};

/** Pages as wide as the screen, of which only the neighbours of the shown one load their pictures. */
export const PicturePager = ({ images, ...pager }: PicturePagerProps) => (
  <Pager {...pager} pageCount={images.length} pageWidth={SCREEN_WIDTH} reach={1} />
);
