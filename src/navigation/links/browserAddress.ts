import type { InitialState, LinkingOptions, ParamListBase } from '@react-navigation/native';
import { findFocusedRoute } from '@react-navigation/native';

import { HAS_ADDRESS_BAR } from '@/platform/links';
import { buildSettings } from '@/platform/settings';

import { navigationRef } from '../navigationRef';
import type { RouteName } from '../routeTree';
import * as routes from '../routes';

import { linkParameters } from './linkParameters';
import { LINK_SCREENS } from './linkScreens';
import { ABSENT, resolvePath, stateOf } from './resolvePath';
import { changeUrlToCustomScheme } from './url';

/**
 * Keeps the address and the history of a browser in step with the navigation. Links don't come in here: what it reads
 * are addresses that it wrote itself, by the path map alone.
 */
export const browserAddress: LinkingOptions<ParamListBase> = {
  prefixes: [],
  enabled: HAS_ADDRESS_BAR,
  getStateFromPath: readAddress,
  getPathFromState: writeAddress,
};

export function readAddress(address: string) {
  // The path of a followed link is not an address: it would bring the link's whole query back.
  const route = address.startsWith('/') ? resolvePath(address) : undefined;
  return route && stateOf(route);
}

/** A screen without an address has that of the tab below it, which is where a reload leads. */
export function writeAddress(state: InitialState) {
  const main = state.routes.find(({ name }) => name === routes.MAIN_NORMAL_STACK)?.state;
  const tab = main && findFocusedRoute({ routes: main.routes.slice(0, 1) });
  return addressOf(findFocusedRoute(state)) ?? addressOf(tab) ?? '/';
}

/** Leads back to the page that is open, or to the tab below it. */
export const linkToCurrentPage = () =>
  changeUrlToCustomScheme(
    `https://${buildSettings.WEB_URL_WWW}${writeAddress(navigationRef.getRootState()!)}`,
  )!;

const PATTERNS = new Map(Object.entries(LINK_SCREENS).map(([pattern, name]) => [name as string, pattern]));
const SECRETS = ['magicCode'];

function addressOf(route: ReturnType<typeof findFocusedRoute>) {
  const pattern = route && PATTERNS.get(route.name);
  if (!pattern || route.name === routes.DASHBOARD_SCREEN) return undefined;

  const parameters = new Map(
    Object.entries(linkParameters(route.name as RouteName, { ...route.params })).filter(
      ([name]) => !SECRETS.includes(name),
    ),
  );
  const segments = pattern.split('/').map((segment) => {
    if (!segment.startsWith(':')) return segment;
    const name = segment.slice(1);
    const value = parameters.get(name);
    parameters.delete(name);
    return value ? encodeURIComponent(value) : ABSENT;
  });
  const query = new URLSearchParams([...parameters].map(([name, value]) => [name, String(value)]));
  return `/${segments.join('/')}${query.size ? `?${query}` : ''}`;
}
