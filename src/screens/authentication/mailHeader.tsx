import type { StackNavigationOptions } from '@react-navigation/stack';

import { HeaderButton } from '@/components/Header';
import { goBack } from '@/navigation/go';
import { strings } from '@/text/strings';

/** Of the screens above sign-in that send a mail: nothing but a way back, on the right. */
export const mailHeader = (title: string, hint: string): StackNavigationOptions => ({
  title,
  headerLeft: () => null,
  headerRight: () => <HeaderButton title={strings.DONE} accessibilityHint={hint} onPress={goBack} />,
});
