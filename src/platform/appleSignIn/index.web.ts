import type { AppleAccount } from './types';

export const HAS_APPLE_SIGN_IN = false;
export const signInWithApple = async (): Promise<AppleAccount | undefined> => undefined;
export const onAppleCredentialsRevoked = (_listener: () => void) => () => {};
