import { z } from 'zod';

/**
 * Kinds of fields that the back end is free with. Unlike zod's own forms they don't fail when the field is absent.
 */
export const anyValue = z.any().optional();
/** Truthiness: the text "false" counts as true, an absent field as false. */
export const coercedBoolean = z.coerce.boolean().default(false);
export const coercedText = z.coerce.string().default('');
/** An ISO text or milliseconds. */
export const coercedDate = z.coerce.date();
export const coercedNumber = z.coerce.number();

/** Handed on as the back end sent it, fields that no record names included. */
export const unchecked = <Record>() => z.custom<Record>();

/** For an answer whose fields are all optional, but which never comes without any. */
export const filledRecord = z
  .record(z.string(), z.unknown())
  .refine((record) => Object.keys(record).length > 0);
