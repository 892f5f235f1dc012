/*
 * Gives the shared placeholder a transparent background, which a caller can override because its
 * props are spread afterwards.
 */
import type { ComponentProps } from 'react';

import { PlaceholderView } from '@/components/PlaceholderView';

export const FailurePlaceholder = (props: ComponentProps<typeof PlaceholderView>) => (
  <PlaceholderView backgroundColor="transparent" {...props} />
);
