import { useMemo } from 'react';
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { typedQuery } from '@/data/queries/typedQuery';

const useImagesQuery = typedQuery(operations.media.getOnboardingImages, z.array(z.string()));

/** Pictures from the back end take the place of the built-in ones, slide by slide. */
export function useOnboardingImages() {
  const { data } = useImagesQuery();
  const onboardingImages = useMemo(() => (data ?? []).map((uri) => ({ uri })), [data]);
  return { onboardingImages };
}
