/*
 * Tells whether passkeys can be used and signs a customer up with one. Sign-up goes in two steps:
 * the back end answers the customer's details with a user id and a challenge, and the platform
 * then creates the passkey from them. Both parts run through react-query, which supplies the
 * pending and error state.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { operations } from '@/data/api/operations';
import type { NewPasskey } from '@/data/api/operations/customer';
import { typedRequest } from '@/data/api/typedRequest';
import { SignUpWithPasskeysData } from '@/data/records/signIn';
import { arePasskeysAvailable, createPasskey } from '@/platform/passkeys';
import { buildSettings } from '@/platform/settings';

export function usePasskeysAvailability() {
  const { data } = useQuery({
    queryKey: ['getSignUpWithPasskeysAvailability'],
    queryFn: arePasskeysAvailable,
  });
  // Counts as unavailable while the check is still running or after it has failed.
  return { isPasskeysAvailable: data ?? false };
}

/**
 * The COSE number for ECDSA with SHA-256, the form in which WebAuthn names algorithms.
 */
const ES256 = -7;

async function signUp(customer: NewPasskey) {
  const answer = await typedRequest(operations.customer.signUpWithPasskeys, SignUpWithPasskeysData, customer);
  // A customer's device must never get half a request, whatever is done about other mismatches.
  const { userId, challenge } = SignUpWithPasskeysData.parse(answer);
  const name = `${customer.firstName} ${customer.lastName}`;
  return createPasskey({
    challenge,
    rp: { id: buildSettings.WEB_URL, name: 'Velmora' },
    user: { id: userId, email: customer.email, name, displayName: name },
    pubKeyCredParams: [{ type: 'public-key', alg: ES256 }],
  });
}

export function useSignUpWithPasskeys() {
  const { mutate, isPending, isError, error } = useMutation({
    mutationKey: ['performSignUpWithPasskeys'],
    mutationFn: signUp,
  });
  return {
    signUpWithPasskeys: mutate,
    isSignUpWithPasskeysLoading: isPending,
    isSignUpWithPasskeysError: isError,
    error,
  };
}
