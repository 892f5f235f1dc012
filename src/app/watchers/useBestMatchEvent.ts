import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';

import { useCustomer } from '@/data/session/useCustomer';
import type { RootState } from '@/data/store/state';
import { useDYEvent } from '@/integrations/personalisation';

/** Tells the personalisation service of each customer's best color match, once. */
export function useBestMatchEvent() {
  const { trackDYEvent } = useDYEvent();
  const customerId = useCustomer(({ id }) => id);
  const productCode = useSelector((state: RootState) => state.session.data.bestColorMatch?.code);
  const told = useRef(new Set<string>());

  useEffect(() => {
    const match = `${customerId} ${productCode}`;
    if (!customerId || !productCode || told.current.has(match)) return;
    told.current.add(match);
    trackDYEvent({ name: 'bestMatch', properties: { productCode } });
  }, [customerId, productCode, trackDYEvent]);
}
