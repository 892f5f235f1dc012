/*
 * Maps the route names of the sign-in area to their screens. Each entry is a function that returns
 * the component, not the component itself, while satisfies checks the table's shape and keeps its
 * exact keys for the type system.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { AuthenticationScreen } from './AuthenticationScreen/AuthenticationScreen';
import { ForgotPasswordScreen } from './ForgotPasswordScreen/ForgotPasswordScreen';
import { LoginWithLinkScreen } from './LoginWithLinkScreen/LoginWithLinkScreen';
import { OneTimeAuthScreen } from './OneTimeAuthScreen/OneTimeAuthScreen';

export const authenticationScreens = {
  [routes.AUTHENTICATION_SCREEN]: () => AuthenticationScreen,
  [routes.FORGOT_PASSWORD_SCREEN]: () => ForgotPasswordScreen,
  [routes.LOGIN_WITH_LINK_SCREEN]: () => LoginWithLinkScreen,
  [routes.ONE_TIME_AUTHENTICATION_SCREEN]: () => OneTimeAuthScreen,
} satisfies ScreenTable;
