import type { ComponentProps } from 'react';

import { Pager } from '@/components/Pager';

export interface Picture {
  uri: string;
}

type PicturePagerProps = Pick<
  ComponentProps<typeof Pager>,
  'index' | 'onIndexChange' | 'pageWidth' | 'style' | 'renderPage'
> & { images: Picture[] };

/** Only the neighbours of the picture that shows load theirs. */
export const PicturePager = ({ images, ...pager }: PicturePagerProps) => (
  <Pager {...pager} pageCount={images.length} reach={1} />
);
