import { useSelector } from 'react-redux';

import { isSignedInSelector } from '@/data/selectors/session';

import { AUTH_STACK, MAIN_NORMAL_STACK } from '../routes';

import { MainNormalNavigator } from './MainNormalNavigator';
import { Stack, stackScreens } from './Stack';
import { StackNavigator } from './StackNavigator';

const NAVIGATORS = { [MAIN_NORMAL_STACK]: MainNormalNavigator, StackNavigator };

export function RootStack() {
  // Sign-in leaves with the last reason for it, and nothing leads back to it.
  const isSignedIn = useSelector(isSignedInSelector);
  return (
    <Stack screenOptions={{ headerShown: false }}>
      {stackScreens(
        isSignedIn
          ? [MAIN_NORMAL_STACK, 'StackNavigator']
          : [MAIN_NORMAL_STACK, AUTH_STACK, 'StackNavigator'],
        { navigators: NAVIGATORS },
      )}
    </Stack>
  );
}
