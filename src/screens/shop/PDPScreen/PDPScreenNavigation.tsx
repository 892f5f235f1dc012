/*
 * Gives the enclosing screen its title and back button through navigation options while rendering
 * nothing; the memo keeps the same options object until onBackPress changes.
 */
import { useMemo } from 'react';

import { HeaderBackButton } from '@/components/Header';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

/** The header of the product page. */
export function PDPScreenNavigation({ onBackPress }: { onBackPress: () => void }) {
  useSetNavigationOptions(
    useMemo(
      () => ({
        title: strings.PDP_SCREEN.title,
        headerLeft: () => <HeaderBackButton onPress={onBackPress} />,
      }),
      [onBackPress],
    ),
  );
  return null;
}
