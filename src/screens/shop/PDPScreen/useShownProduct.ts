import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useToastError } from '@/components/Toast';
import type { ScreenProps } from '@/navigation/parameters';
import type { PDP_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { loadedProduct } from './loadedProduct';
import type { useProduct } from './useProduct';

/**
 * While the next shade or bundle loads the last one stays, and with it the place that the customer has scrolled to. If it
 * fails to load, the page returns to the last one. Only a page that has yet to open fails as a whole.
 */
export function useShownProduct({ entry, bundle, status }: ReturnType<typeof useProduct>) {
  const { setParams } = useNavigation<ScreenProps<typeof PDP_SCREEN>['navigation']>();
  const loaded = loadedProduct(entry);
  const hasFailed = status === 'ERROR' || (status !== 'LOADING' && !loaded);

  const [last, setLast] = useState({ entry, selection: bundle?.selection });
  if (loaded && entry !== last.entry) setLast({ entry, selection: bundle?.selection });
  const [isOpen, setIsOpen] = useState(false);
  if (loaded && status === 'SUCCESS' && !isOpen) setIsOpen(true);

  useToastError(isOpen && hasFailed && strings.COMMON.error);
  const returnToLast = useEffectEvent(() => {
    if (last.selection) bundle?.selectAll(last.selection);
    else setParams({ code: last.entry.product?.code, key: undefined });
  });
  const isLost = isOpen && hasFailed && !loaded;
  useEffect(() => {
    if (isLost) returnToLast();
  }, [isLost]);

  return { shown: loaded ?? loadedProduct(last.entry), isOutdated: !loaded, hasFailed: hasFailed && !isOpen };
}
