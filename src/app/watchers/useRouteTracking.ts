import type { Route } from '@react-navigation/native';
import { useRef } from 'react';

import { setCurrentRouteName } from '@/data/requests/settings';
import { useCustomer } from '@/data/session/useCustomer';
import { useAppDispatch, useAppStore } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { DynamicYieldStorage, pageTypeOf, selectorsOf, useDYChoose } from '@/integrations/personalisation';
import { navigationRef } from '@/navigation/navigationRef';
import { DASHBOARD_SCREEN, ScreenIds } from '@/navigation/routes';
import { analytics } from '@/platform/analytics';

type FocusedRoute = Pick<Route<string>, 'name'> & { params?: Record<string, unknown> };

/** Reports every change of page and asks for the content personalised for it. */
export function useRouteTracking() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { chooseDYDataMutation } = useDYChoose();
  const lastName = useRef('');

  const choose = async (route: FocusedRoute, referrer: string) => {
    const ids = await new DynamicYieldStorage(String(useCustomer.getState().id ?? '')).getDY();
    await chooseDYDataMutation({
      dyid: ids?.dyCustomerId ?? '',
      dysession: ids?.sessionId ?? '',
      selectors: selectorsOf(route.name),
      data: pageItems(route, store.getState()),
      pageType: pageTypeOf(route.name),
      locationScreenName: route.name,
      referrerScreenName: referrer,
    });
  };

  const onStateChange = () => {
    const route = navigationRef.getCurrentRoute() as FocusedRoute | undefined;
    const referrer = lastName.current;
    if (!route || route.name === referrer) return;
    lastName.current = route.name;
    analytics.screen(route.name, store.getState().session.trackProps ?? {});
    dispatch(setCurrentRouteName(route.name));
    // The page is drawn first. Without an answer it shows what everybody sees.
    setTimeout(() => choose(route, referrer).catch(() => {}));
  };

  const onReady = () => {
    const route = navigationRef.getCurrentRoute() as FocusedRoute | undefined;
    // The way to the home tab counts as leading past the slides, though nobody who knows them sees them.
    if (route?.name === DASHBOARD_SCREEN) {
      lastName.current = ScreenIds.ONBOARDING_SLIDES_SCREEN;
      return onStateChange();
    }
    lastName.current = route?.name ?? '';
    // A reload or a link starts on a page that no move led to.
    if (route && selectorsOf(route.name).length) setTimeout(() => choose(route, '').catch(() => {}));
  };

  return { onReady, onStateChange };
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
