import { useEffect, useRef } from 'react';

import { getCartItemsCount } from '@/data/requests/bag';
import { noteOrder } from '@/data/requests/checkout';
import { holdOnScreen } from '@/data/store/holds';
import { useAppStore } from '@/data/store/hooks';

import { isConfirmationPage } from './checkoutPages';

const LONGEST_WAIT_MS = 25_000;

/**
 * Follows the website's page, which loads anew to send an order. Until the next page is there the customer is held: she
 * would never be told how it went. When that page can't be had her bag tells, since an order empties it.
 */
export function useOrder(screen: string, onOrdered: () => void) {
  const { dispatch, getState } = useAppStore();
  const stage = useRef<'opening' | 'there' | 'sending' | 'lost' | 'ordered'>('opening');
  const letGo = useRef(() => {});
  useEffect(() => () => letGo.current(), []);

  const confirm = () => {
    letGo.current();
    // A page is reported when it begins to load, and again when it is there.
    if (stage.current === 'ordered') return;
    stage.current = 'ordered';
    dispatch(noteOrder());
    onOrdered();
  };

  const askBag = async () => {
    const { status } = await dispatch(getCartItemsCount());
    if (status === 'SUCCESS' && !getState().shop.cartItemsCount) confirm();
    letGo.current();
  };

  return {
    onLoadStart: () => {
      if (stage.current !== 'there') return;
      stage.current = 'sending';
      const release = holdOnScreen(screen);
      const timer = setTimeout(askBag, LONGEST_WAIT_MS);
      letGo.current = () => {
        clearTimeout(timer);
        release(false);
      };
    },
    onLoad: () => {
      if (stage.current === 'ordered') return;
      if (stage.current === 'lost') askBag();
      stage.current = 'there';
      letGo.current();
    },
    onError: () => {
      if (stage.current !== 'sending' && stage.current !== 'lost') return;
      stage.current = 'lost';
      askBag();
    },
    onNavigationStateChange: ({ url }: { url: string }) => {
      if (isConfirmationPage(url)) confirm();
    },
  };
}
