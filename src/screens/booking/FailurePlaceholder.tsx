import type { ComponentProps } from 'react';

import { images } from '@/assets/images';
import { PlaceholderView } from '@/components/PlaceholderView';
import { strings } from '@/text/strings';

export const FailurePlaceholder = (props: Partial<ComponentProps<typeof PlaceholderView>>) => (
  <PlaceholderView
    image={images.ERROR_ICON}
    text={strings.COMMON.error}
    backgroundColor="transparent"
    {...props}
  />
);
