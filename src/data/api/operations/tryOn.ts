/*
 * Describes the reads for trying on hair colours; SentData keeps the record's keys but makes the
 * values unknown, so they must be converted before use as TryHairColorData.
 */
import type { PerfectcorpProductMap, TryHairColorData } from '@/data/records/tryOn';

import { get, gives, sends, sendsNothing } from '../operation';

/** Its ids come as numbers. */
type SentData = Record<keyof TryHairColorData, unknown>;

export const tryOnOperations = {
  getTryHairColorData: get('/getTryHairColorData', sends<{ originalProductCode?: string }>, gives<SentData>),
  getPerfectcorpProductMap: get('/getPerfectcorpProductMap', sendsNothing, gives<PerfectcorpProductMap>),
};
