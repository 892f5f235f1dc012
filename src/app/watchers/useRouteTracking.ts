import type { Route } from '@react-navigation/native';
import { useRef } from 'react';

import { isSignedInSelector } from '@/data/selectors/session';
import { useCustomer } from '@/data/session/useCustomer';
import type { AppStore } from '@/data/store/configureStore';
import { useAppStore } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { DynamicYieldStorage, useDYChoose } from '@/integrations/personalisation';
import { navigationRef } from '@/navigation/navigationRef';
import { DASHBOARD_SCREEN, ScreenIds } from '@/navigation/routes';
import { analytics } from '@/platform/analytics';

import { pageTypeOf, selectorsOf } from './personalisedPages';

type FocusedRoute = Pick<Route<string>, 'name'> & { params?: Record<string, unknown> };

/** Reports every change of page and asks for the content personalised for it. */
export function useRouteTracking() {
  const store = useAppStore();
  const { chooseDYDataMutation } = useDYChoose();
  const last = useRef({ name: '', product: '' });

  const choose = async (route: FocusedRoute, referrer: string) => {
    const ids = await new DynamicYieldStorage(await visitorId(store)).getDY();
    const page = {
      dyid: ids?.dyCustomerId ?? '',
      dysession: ids?.sessionId ?? '',
      selectors: selectorsOf(route.name),
      data: pageItems(route, store.getState()),
      pageType: pageTypeOf(route.name),
      locationScreenName: route.name,
      referrerScreenName: referrer,
    };
    await chooseDYDataMutation(page, placeOf(route).product);
  };

  const onStateChange = () => {
    const route = navigationRef.getCurrentRoute() as FocusedRoute | undefined;
    if (!route) return;
    const { name: referrer, product } = last.current;
    last.current = placeOf(route);
    if (route.name !== referrer) analytics.screen(route.name, store.getState().session.trackProps ?? {});
    else if (last.current.product === product) return;
    // The page is drawn first. Without an answer it shows what everybody sees.
    setTimeout(() => choose(route, referrer).catch(() => {}));
  };

  const onReady = () => {
    const route = navigationRef.getCurrentRoute() as FocusedRoute | undefined;
    // The way to the home tab counts as leading past the slides, though nobody who knows them sees them.
    if (route?.name === DASHBOARD_SCREEN) {
      last.current = { name: ScreenIds.ONBOARDING_SLIDES_SCREEN, product: '' };
      return onStateChange();
    }
    if (route) last.current = placeOf(route);
    // A reload or a link starts on a page that no move led to.
    if (route && selectorsOf(route.name).length) setTimeout(() => choose(route, '').catch(() => {}));
  };

  return { onReady, onStateChange };
}

/** Products share a page, but not what is recommended with them. */
const placeOf = ({ name, params = {} }: FocusedRoute) => ({
  name,
  product: pageTypeOf(name) === 'PRODUCT' ? String(params.code ?? params.key) : '',
});

/**
 * The customer's id, or nothing for a guest. Who has just signed in gets hers with the start-up data: until then she would
 * pass for the guest who used this device before.
 */
function visitorId(store: AppStore) {
  return new Promise<string>((resolve) => {
    const look = () => {
      const { id } = useCustomer.getState();
      if (!id && isSignedInSelector(store.getState())) return;
      stop();
      resolve(String(id ?? ''));
    };
    const stop = useCustomer.subscribe(look);
    look();
  });
}

/** What a page is about: its product, its category or the products in the bag. */
function pageItems({ name, params = {} }: FocusedRoute, { shop }: RootState): string[] {
  switch (pageTypeOf(name)) {
    case 'PRODUCT':
      return params.code ? [String(params.code)] : [];
    case 'CATEGORY':
      return [String(params.category ?? params.productType ?? '')];
    case 'CART':
      return (shop.cart?.items ?? []).map(({ product }) => String(product?.product_id ?? ''));
    default:
      return [];
  }
}
