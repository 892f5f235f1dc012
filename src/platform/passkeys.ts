import { nativeModule } from './nativeModule';

interface AuthenticationModule {
  isPasskeysAvailable(): Promise<boolean>;
  signUpWithPasskeys(
    userId: string,
    email: string,
    challenge: string,
    creationRequest: string,
    onDone: (error: unknown, result?: unknown) => void,
  ): void;
}

const authentication = () => nativeModule<AuthenticationModule>('AuthenticationModule');

interface PasskeyRequest {
  challenge: string;
  rp: { id: string; name: string };
  user: { id: string; email: string; name: string; displayName: string };
  pubKeyCredParams: { type: 'public-key'; alg: number }[];
}

export const arePasskeysAvailable = async () => (await authentication()?.isPasskeysAvailable()) ?? false;

/** Has the device make a passkey and gives what the device says of it. */
export function createPasskey(request: PasskeyRequest): Promise<unknown> {
  const { user, challenge } = request;
  return new Promise((resolve, reject) => {
    const module = authentication();
    if (!module) throw new Error('This build has no passkeys');
    module.signUpWithPasskeys(user.id, user.email, challenge, JSON.stringify(request), (error, result) =>
      error ? reject(error) : resolve(result),
    );
  });
}
