/*
 * Gives a sample call for both try-on answers, with the schema for the reply.
 */
import { PerfectcorpProductMap, TryHairColorData } from '@/data/records/tryOn';

import type { CasesOf } from '../server/case';

export const tryOnCases: CasesOf<'tryOn'> = {
  getTryHairColorData: { sends: { originalProductCode: 'chestnut-brown-5n' }, gives: TryHairColorData },
  getPerfectcorpProductMap: { gives: PerfectcorpProductMap },
};
