/*
 * Turns a route parameter into a call: when the flag becomes true, an effect clears it and runs
 * the given callback.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { ScreenProps } from '@/navigation/parameters';

type Props = ScreenProps<'AppointmentConfirmation'>;

/** Answers the header's "Done", which tells of a tap by the route's parameter. */
export function useNavigationHeaderDoneButton(onDone: () => void) {
  const navigation = useNavigation<Props['navigation']>();
  const isTapped = useRoute<Props['route']>().params?.navigationHeaderDoneButtonTapped;
  const answer = useEffectEvent(() => {
    // Without clearing the flag, the next tap would set true over true and the effect wouldn't run
    // again.
    navigation.setParams({ navigationHeaderDoneButtonTapped: false });
    onDone();
  });
  useEffect(() => {
    if (isTapped) answer();
  }, [isTapped]);
}
