import * as Apple from 'expo-apple-authentication';

import { OS } from '../os';

import type { AppleAccount } from './types';

export const HAS_APPLE_SIGN_IN = OS === 'ios';

/** Gives nothing when the customer changed her mind, or Apple no longer stands by the account. */
export async function signInWithApple(): Promise<AppleAccount | undefined> {
  const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
  const account = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] }).catch((error) => {
    if (error.code !== 'ERR_REQUEST_CANCELED') throw error;
  });
  if (!account) return undefined;

  const { user, identityToken, email, fullName } = account;
  const state = await Apple.getCredentialStateAsync(user);
  if (state !== Apple.AppleAuthenticationCredentialState.AUTHORIZED) return undefined;
  return {
    code: identityToken!,
    user: {
      appleId: user,
      firstName: fullName?.givenName ?? null,
      lastName: fullName?.familyName ?? null,
      email,
    },
  };
}

/** Apple's word that a customer has withdrawn the app's access to her account. */
export function onAppleCredentialsRevoked(listener: () => void) {
  const subscription = Apple.addRevokeListener(listener);
  return () => subscription.remove();
}
