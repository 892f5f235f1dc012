/*
 * Decides which routes exist at the outermost level from two facts: whether onboarding is done and
 * whether somebody is signed in. A guest new to the app has the slides, the main stack, the
 * sign-in stack and the flows; signing in takes away the slides and the sign-in stack.
 * `pagesThatRemain` answers the resets that the changed list of routes makes the stack refuse.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';

import { HeaderLogoTitle } from '@/components/Header';
import { useIsSignedIn } from '@/data/selectors/session';
import { AUTH_STACK, MAIN_NORMAL_STACK, ScreenIds } from '@/navigation/routes';
import { useOnboardingDone } from '@/screens/onboarding/useOnboardingDone';

import { MainNormalNavigator } from './MainNormalNavigator';
import { Stack, stackScreens } from './Stack';
import { StackNavigator } from './StackNavigator';
import { pagesThatRemain } from './pagesThatRemain';

/**
 * AUTH_STACK has no entry here, so `stackScreens` looks for it among the inner stacks.
 */
const NAVIGATORS = { [MAIN_NORMAL_STACK]: MainNormalNavigator, StackNavigator };

const SLIDES = ScreenIds.ONBOARDING_SLIDES_SCREEN;
const SLIDES_OPTIONS: StackNavigationOptions = {
  headerTitleAlign: 'center',
  headerTitle: () => <HeaderLogoTitle />,
};

export function RootStack() {
  const { isOnboardingDone, isOnboardingLoading } = useOnboardingDone();
  // Sign-in leaves with the last reason for it, and nothing leads back to it.
  const isSignedIn = useIsSignedIn();
  // No initial route is named, so the stack opens on its first screen: the slides have to stand
  // before the main stack.
  return (
    <Stack screenOptions={{ headerShown: false }} UNSTABLE_router={pagesThatRemain}>
      {!isOnboardingDone &&
        !isSignedIn &&
        stackScreens([SLIDES], {
          // Whoever knows the slides sees nothing of them on the way to the tabs.
          options: { [SLIDES]: { ...SLIDES_OPTIONS, headerShown: !isOnboardingLoading } },
        })}
      {stackScreens(
        isSignedIn
          ? [MAIN_NORMAL_STACK, 'StackNavigator']
          : [MAIN_NORMAL_STACK, AUTH_STACK, 'StackNavigator'],
        { navigators: NAVIGATORS },
      )}
    </Stack>
  );
}
