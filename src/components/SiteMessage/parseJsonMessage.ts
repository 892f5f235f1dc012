/*
 * Reads a message field by field, with a fallback on each, so one bad value doesn't cost the
 * others.
 */
import { z } from 'zod';

/**
 * Loose, so extra keys such as `campaign` survive. A null deeplink becomes undefined.
 */
const Action = z.looseObject({ deeplink: z.string().optional().catch(undefined) });
export type Action = z.infer<typeof Action>;

/**
 * The buttons stand or fall together: one without a text name empties the whole list.
 */
const JsonMessage = z.object({
  imageUrl: z.string().optional().catch(undefined),
  mediaId: z.union([z.string(), z.number()]).optional().catch(undefined),
  cta: Action.optional().catch(undefined),
  buttons: z.array(Action.extend({ name: z.string(), isPrimary: z.unknown().optional() })).catch([]),
});

/** Editors write these by hand: what can't be read counts as absent. */
export function parseJsonMessage(message: string) {
  try {
    return JsonMessage.parse(JSON.parse(message));
  } catch {
    // Reached for broken JSON and for values such as `null` that aren't objects. Parsing `{}`
    // yields the usual shape, with an empty button list.
    return JsonMessage.parse({});
  }
}
