/*
 * Draws nothing in its own place: an effect sets the button as a header option, and its cleanup
 * clears it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { HeaderButton } from '@/components/Header';
import { strings } from '@/text/strings';

/** Puts "manage" into the screen's header, for as long as it is drawn itself. */
export function NavButton({ onPress }: { onPress: () => void }) {
  const navigation = useNavigation();
  // A new onPress clears and sets the header again, so the caller should pass a stable function.
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton
          withBoxStyle
          title={strings.MANAGE}
          accessibilityHint={strings.APPOINTMENT_DETAILS_SCREEN.manageAppointmentAccessibilityHint}
          onPress={onPress}
        />
      ),
    });
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, onPress]);
  return null;
}
