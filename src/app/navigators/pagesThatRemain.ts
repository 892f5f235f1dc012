import type {
  NavigationAction,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

import { AUTH_STACK, MAIN_NORMAL_STACK } from '@/navigation/routes';

type State = StackNavigationState<ParamListBase>;

/**
 * Going back or forth, a browser returns to the routes that were open then. The stack refuses them when a sign-in or
 * sign-out came in between, since some no longer exist, and it has none for the address "/" after a reload. The address
 * would change and the page would not, so the customer gets the pages that remain, or else the first one.
 */
export const pagesThatRemain = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    if (next || action.type !== 'RESET') return next;
    const refused = action.payload as State | undefined;
    const main = refused?.routes.find(({ name }) => name === MAIN_NORMAL_STACK);
    // What somebody who has signed out had open over the tabs is not for whoever comes next.
    const isSignedOut = options.routeNames.includes(AUTH_STACK);
    const inner = isSignedOut ? { routes: main?.state?.routes.slice(0, 1) } : main?.state;
    return { routes: main ? [{ ...main, state: inner }] : [] } as PartialState<State>;
  },
});
