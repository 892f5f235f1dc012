/*
 * Checks the data exchanged while a customer signs up or in. Credentials and customer must arrive
 * together, or the parse fails. The last two schemas export no type; derive it with `z.infer`.
 */
import { z } from 'zod';

import { coercedDate } from './fields';

/** Answers sign-up and the sign-in by link. */
export const SignUpWithEmailResponse = z.object({
  credentials: z.object({ token: z.string(), refresh_token: z.string(), expiresAt: coercedDate }),
  customer: z.object({
    isDataCompleted: z.boolean(),
    firstName: z.string(),
    lastName: z.string(),
    email: z.string(),
  }),
});
export type SignUpWithEmailResponse = z.infer<typeof SignUpWithEmailResponse>;

export const ValidateMagicCodeResponse = z.object({ code: z.string(), email: z.string() });

export const SignUpWithPasskeysData = z.object({ userId: z.string(), challenge: z.string() });
