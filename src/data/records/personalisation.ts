import { z } from 'zod';

const Variation = z.object({
  id: z.number(),
  payload: z
    .object({ type: z.string(), data: z.record(z.string(), z.unknown()) })
    .optional()
    .catch(undefined),
});

/** What the personalisation service chose for a page, and the ids under which it knows the visitor. */
export const PersonalisedContent = z.object({
  choices: z.array(
    z.object({
      id: z.number(),
      name: z.string(),
      type: z.string(),
      variations: z.array(Variation).optional().catch(undefined),
      groups: z.array(z.string()),
      decisionId: z.string().nullish(),
    }),
  ),
  cookies: z.array(z.object({ name: z.string(), value: z.string(), maxAge: z.string() })),
});
export type PersonalisedContent = z.infer<typeof PersonalisedContent>;
