import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { PerfectcorpProductMap, TryHairColorData } from '@/data/records/tryOn';
import { PerfectcorpManager } from '@/platform/tryOn/manager';

import { typedQuery, useOperationQuery } from './typedQuery';

const { tryOn } = operations;

const useShadesQuery = typedQuery(tryOn.getTryHairColorData, TryHairColorData);

/** The shades that can be held against a product's. Without that one there is nothing to compare. */
export function useTryHairColorData({ originalProductCode }: { originalProductCode?: string }) {
  const { data, isLoading, isError, isSuccess } = useShadesQuery({ originalProductCode });
  return { data, isLoading, isError: isError || (isSuccess && !data?.originalProduct) };
}

/** The back end's effects by shade, with the camera's own laid over them by guid. */
async function getPerfectcorpProductMap(): Promise<PerfectcorpProductMap> {
  const [table, products] = await Promise.all([
    typedRequest(tryOn.getPerfectcorpProductMap, PerfectcorpProductMap, undefined),
    PerfectcorpManager.getProducts(),
  ]);
  const entries = products.map((entry) => [entry.guid, { ...entry, customerInfo: entry.customerIndo }]);
  // Of two entries with one guid, the first counts.
  return { ...table, ...Object.fromEntries(entries.reverse()) };
}

export function usePerfectcorpProductMap({ disabled }: { disabled: boolean }) {
  const { data } = useOperationQuery(tryOn.getPerfectcorpProductMap, getPerfectcorpProductMap, {
    enabled: !disabled,
  });
  return { perfectcorpProductMap: data };
}
