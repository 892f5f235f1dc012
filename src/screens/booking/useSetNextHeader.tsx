import { useMemo } from 'react';

import { HeaderButton } from '@/components/Header';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

/** Puts "Next" on the right of the screen's header, or leaves that place empty. */
export function useSetNextHeader(visible: boolean, onPress: () => void) {
  const options = useMemo(
    () => ({
      headerRight: () =>
        visible && (
          <HeaderButton
            title={strings.NEXT}
            accessibilityHint={strings.NEXT}
            testID={strings.BOOK_APPOINTMENT.next}
            onPress={onPress}
          />
        ),
    }),
    [visible, onPress],
  );
  useSetNavigationOptions(options);
}
