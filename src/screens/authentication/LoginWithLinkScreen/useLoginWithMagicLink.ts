import { useMutation } from '@tanstack/react-query';

import { operations } from '@/data/api/operations';
import { RestClient } from '@/data/api/restClient';
import { typedRequest } from '@/data/api/typedRequest';
import { SignUpWithEmailResponse, ValidateMagicCodeResponse } from '@/data/records/signIn';
import { withToken } from '@/data/requests/session';

import { useFinishSignIn } from '../useFinishSignIn';

const { verifyMagicLinkCipherStr, loginWithMagicLink } = operations.customer;

async function logIn(code: string) {
  const verified = await typedRequest(verifyMagicLinkCipherStr, ValidateMagicCodeResponse, code);
  return withToken(await typedRequest(loginWithMagicLink, SignUpWithEmailResponse, verified));
}

/** Signs in with the code of a sent link, or says why not. */
export function useLoginWithMagicLink(onError: (message: string) => void) {
  const { mutate } = useMutation({
    mutationFn: logIn,
    onSuccess: useFinishSignIn(),
    onError: (error) => onError(RestClient.getErrorMessage(error)),
  });
  return { loginWithMagicLinkMutation: mutate };
}
