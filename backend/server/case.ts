import type { ZodType } from 'zod';
import { z } from 'zod';

import type { Operation } from '@/data/api/operation';
import type { operations } from '@/data/api/operations';

import type { Account } from '../customers/accounts';

import type { World } from './world';

/** How one operation is tried out: who calls it, with what, and what the answer must look like. */
export type Case<Sent, Answer> = {
  /** Name of the demo customer; nobody is signed in without one. */
  as?: string;
} & (void extends Sent ? { sends?: Argument<Sent> } : { sends: Argument<Sent> }) &
  (void extends Answer ? { gives?: never } : { gives: ZodType<Answer> });

/** Ids and tokens can be read from the customer's world. */
type Argument<Sent> = Sent | ((account: Account, world: World) => Sent);

type Tables = typeof operations;
type CaseOf<Row> = Row extends Operation<infer Sent, infer Answer> ? Case<Sent, Answer> : never;

/** A case for every row of an area: a missing one is a type error. */
export type CasesOf<Area extends keyof Tables> = { [Name in keyof Tables[Area]]: CaseOf<Tables[Area][Name]> };

/** For an answer with several readers, each with a record of its own. The first names the type. */
export const all = <Answer>(record: ZodType<Answer>, ...others: ZodType[]): ZodType<Answer> =>
  z.custom<Answer>((answer) => [record, ...others].every((one) => one.parse(answer)));
