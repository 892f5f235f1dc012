import type { NavigationState } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { ParametersOf } from './parameters';
import type { RouteName } from './routeTree';
import { pathTo } from './routeTree';
import { routeWith } from './routeWith';
import { TAB_NAVIGATOR } from './routes';

type Destination<Name extends RouteName> = [
  name: Name,
  ...(object extends ParametersOf<Name>
    ? [parameters?: ParametersOf<Name>]
    : ParametersOf<Name> extends undefined
      ? []
      : [parameters: ParametersOf<Name>]),
];

/**
 * Shows a route, wherever in the app it lives: returns to it when it is still open below, and opens it otherwise. What
 * lay above it closes.
 */
export function go<Name extends RouteName>(...[name, params]: Destination<Name>) {
  openRoute(name, { params });
}

/** As `go`, for a route that a link named: it also remembers the link's path. */
export function openRoute(name: RouteName, opened: { params?: object; path?: string }) {
  if (!navigationRef.isReady()) return;
  const { navigator, path } = locate(name);
  // The library's own way to write this action leaves out the link's path.
  const payload = { ...routeAt(path, opened), pop: true };
  navigationRef.dispatch({ type: 'NAVIGATE', payload, target: navigator.key });
}

/** Shows a route in place of the current screen. */
export function goInstead<Name extends RouteName>(...destination: Destination<Name>) {
  if (!navigationRef.isReady()) return;
  const [name, params] = destination;
  const { navigator, path, isShown } = locate(name);
  const current = navigator.routes[navigator.index]!;
  // The tabs stay where they are, and a flow above the main stack closes.
  if (!isShown || current.name === TAB_NAVIGATOR) return go(...destination);
  const route = routeAt(path, { params });
  navigationRef.dispatch({ ...StackActions.replace(route.name, route.params), target: navigator.key });
}

/** Shows a route with nothing left to go back to but, in the main stack, the tabs. */
export function startAfresh<Name extends RouteName>(...[name, params]: Destination<Name>) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ routes: [routeWith(pathTo(name), { params })] });
}

/** Closes all that lies above the tabs, and shows a route from which the way back leads to this tab. */
export function goAboveTab<Name extends RouteName>(tab: RouteName, ...destination: Destination<Name>) {
  afterNextMove(() => go(...destination));
  openRoute(tab, {});
}

/** One step back, or to the tabs where nothing lies below: a link can open any screen. */
export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else startAfresh(TAB_NAVIGATOR);
}

/** Closes a flow and then moves on. */
export function goBackThen(move: () => void) {
  afterNextMove(move);
  goBack();
}

/** Of two moves in one step a browser's history sees only the sum: it would lose the screen between them. */
function afterNextMove(move: () => void) {
  const stop = navigationRef.addListener('state', () => {
    stop();
    setTimeout(move);
  });
}

/** The innermost navigator on the way to a route that is already there, and the rest of the way. */
function locate(name: RouteName) {
  let navigator = navigationRef.getRootState() as NavigationState;
  let path = pathTo(name);
  let isShown = true;
  while (path.length > 1) {
    const index = navigator.routes.findLastIndex((route) => route.name === path[0]);
    const inner = navigator.routes[index]?.state;
    if (inner?.stale !== false) break;
    isShown &&= index === navigator.index;
    navigator = inner as NavigationState;
    path = path.slice(1);
  }
  // Nobody signs in twice: sign-in isn't there then, and the tabs show in its place.
  if (!navigator.routeNames.includes(path[0]!)) path = navigator.routeNames.slice(0, 1);
  return { navigator, path, isShown };
}

/** For a navigator that exists, the way inside the route it opens is a parameter of that route. */
function routeAt(path: string[], opened: { params?: object; path?: string }) {
  const { state, ...route } = routeWith(path, opened);
  return state ? { ...route, params: { state } } : route;
}
