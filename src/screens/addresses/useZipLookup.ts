import { useEffect, useRef, useState } from 'react';

import type { ZipCodeInfo } from '@/data/api/operations/payment';
import { zipCodeValidation } from '@/data/requests/payment';
import { useAppStore } from '@/data/store/hooks';

/** Finds city and state of the zip code in a field. An answer counts only while its code still stands there. */
export function useZipLookup(zip: string, onFound: (place: ZipCodeInfo) => void) {
  const store = useAppStore();
  const [refusal, setRefusal] = useState<{ zip: string; error?: string }>();
  const latest = useRef({ zip, onFound });
  useEffect(() => {
    latest.current = { zip, onFound };
  });

  async function lookUp() {
    if (!zip) return;
    const { status, error } = await store.dispatch(zipCodeValidation({ zip }));
    if (latest.current.zip !== zip) return;
    setRefusal({ zip, error });
    const { city, state } = store.getState().paymentProfiles.zipCodeInfo;
    if (status === 'SUCCESS' && city && state) latest.current.onFound({ city, state });
  }
  return { lookUp, error: refusal?.zip === zip ? refusal.error : undefined };
}
