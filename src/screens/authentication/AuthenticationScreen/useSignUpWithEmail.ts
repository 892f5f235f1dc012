import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import { operations } from '@/data/api/operations';
import { RestClient } from '@/data/api/restClient';
import { typedRequest } from '@/data/api/typedRequest';
import { SignUpWithEmailResponse } from '@/data/records/signIn';
import { withToken } from '@/data/requests/session';
import { BiometryCredentialsStorage } from '@/platform/biometryCredentialsStorage';

import { useFinishSignIn } from '../useFinishSignIn';

export interface SignUpValues {
  email: string;
  password: string;
  /** Digits alone. */
  phone?: string;
  ordersOptIn: boolean;
  promotionsOptIn: boolean;
  biometricsAuthOptIn: boolean;
}

async function signUp({ email, password, phone, ...optIns }: SignUpValues) {
  const answer = await typedRequest(operations.customer.createAccountWithEmail, SignUpWithEmailResponse, {
    email,
    phone,
    password,
    optInSmsTransactional: optIns.ordersOptIn,
    optInSmsMarketing: optIns.promotionsOptIn,
  });
  // The account exists by now, whether or not the device keeps the password.
  if (optIns.biometricsAuthOptIn) {
    await new BiometryCredentialsStorage(email).storePassword(password).catch(() => {});
  }
  return withToken(answer);
}

export function useSignUpWithEmail() {
  const finishSignIn = useFinishSignIn();
  const report = useOutcomeToast();
  // A second press may come before the button rests, or after the answer, while the screen slides away.
  const isSent = useRef(false);
  const { mutate, isPending } = useMutation({
    mutationKey: ['postSignUpWithEmail'],
    mutationFn: signUp,
    // What is kept of a mutation holds the password.
    gcTime: 0,
    onSuccess(answer) {
      BiometryCredentialsStorage.saveSuccessfulEmail(answer.customer.email).catch(() => {});
      finishSignIn(answer);
    },
    onError(error) {
      isSent.current = false;
      report({ status: 'ERROR', error: RestClient.getErrorMessage(error) });
    },
  });
  return {
    signUpWithEmail: (values: SignUpValues) => {
      if (isSent.current) return;
      isSent.current = true;
      mutate(values);
    },
    isSignUpWithEmailLoading: isPending,
  };
}
