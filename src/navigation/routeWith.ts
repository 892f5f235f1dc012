import type { InitialState } from '@react-navigation/native';

import { MAIN_NORMAL_STACK, TAB_NAVIGATOR } from './routes';

interface OpenedRoute {
  params?: object;
  /** The link path that led to it. */
  path?: string;
}

/** The first route of a way, with the rest of the way open inside it. In the main stack the tabs lie below. */
export function routeWith([name, ...inner]: string[], opened: OpenedRoute): InitialState['routes'][number] {
  if (!inner.length) return { name: name!, ...opened };
  const isAboveTabs = name === MAIN_NORMAL_STACK && inner[0] !== TAB_NAVIGATOR;
  const below = isAboveTabs ? [{ name: TAB_NAVIGATOR }] : [];
  return { name: name!, state: { routes: [...below, routeWith(inner, opened)] } };
}
