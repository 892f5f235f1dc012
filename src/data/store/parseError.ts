import { ZodError } from 'zod';

import { strings } from '@/text/strings';

/** Texts for what the back end reports by code. NETWORK_ERROR and DEPRECATED_PRODUCT are compared by screens, not shown. */
export const errorCodes = {
  NETWORK_ERROR: 'NETWORK_ERROR',
  INVALID_CREDENTIALS: 'Email and password entered do not match our records. Please check and try again.',
  DEPRECATED_PRODUCT: 'DEPRECATED_PRODUCT',
} as const;

interface Failure {
  message?: string;
  response?: { data?: { err?: { code?: string; message?: string } } };
}

export function parseError(error: unknown): string | undefined {
  // These are about the code or an answer that it can't read: nothing to tell a customer.
  if (!error || error instanceof TypeError || error instanceof ZodError)
    return strings.COMMON.somethingWentWrong;
  const { message, response } = error as Failure;
  const reported = response?.data?.err;
  if (!reported) return message;
  return Object.hasOwn(errorCodes, reported.code ?? '')
    ? errorCodes[reported.code as keyof typeof errorCodes]
    : reported.message;
}
