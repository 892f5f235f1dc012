/*
 * Checks that a reset to remembered pages ends on pages that exist for whoever is there now. Each
 * case opens pages under one list of route names, resets to them under another, and compares the
 * names that come out. No navigator is drawn: the stack's router is called directly.
 */
import type { InitialState, ParamListBase, StackNavigationState } from '@react-navigation/native';
import { CommonActions, StackRouter } from '@react-navigation/native';

import { pagesThatRemain } from './pagesThatRemain';

const CUSTOMER = ['MainNormalStack', 'StackNavigator'];
const GUEST = ['MainNormalStack', 'AuthStack', 'StackNavigator'];

const original = StackRouter({});
/**
 * Laid over the original, the override replaces only `getStateForAction`, and it asks the original
 * first.
 */
const router = { ...original, ...pagesThatRemain(original) };
const optionsOf = (routeNames: string[]) => ({ routeNames, routeParamList: {}, routeGetIdList: {} });
type State = StackNavigationState<ParamListBase>;

const main = (...pages: string[]) => ({
  name: 'MainNormalStack',
  state: { routes: pages.map((name) => ({ name })) },
});
/**
 * A route with pages inside becomes a list, as in ['MainNormalStack', 'TabNavigator', 'PDPStack'],
 * and one without stays a plain name.
 */
const namesIn = ({ routes }: InitialState): unknown[] =>
  routes.map(({ name, state }) => (state ? [name, ...namesIn(state)] : name));

it.each([
  {
    move: 'over a sign-in',
    before: GUEST,
    open: [main('TabNavigator', 'PDPStack'), { name: 'AuthStack' }],
    now: CUSTOMER,
    shown: [['MainNormalStack', 'TabNavigator', 'PDPStack']],
  },
  {
    move: 'over a sign-in that stood alone',
    before: GUEST,
    open: [{ name: 'AuthStack' }],
    now: CUSTOMER,
    shown: ['MainNormalStack'],
  },
  {
    move: 'over a sign-out',
    before: CUSTOMER,
    open: [main('TabNavigator', 'OrderHistoryScreen'), { name: 'StackNavigator' }],
    now: GUEST,
    shown: [['MainNormalStack', 'TabNavigator']],
  },
  { move: 'to no page', before: GUEST, open: undefined, now: GUEST, shown: ['MainNormalStack'] },
  {
    move: 'within a session',
    before: GUEST,
    open: [main('TabNavigator'), { name: 'AuthStack' }],
    now: GUEST,
    shown: [['MainNormalStack', 'TabNavigator'], 'AuthStack'],
  },
])('a browser that moves $move shows $shown', ({ before, open, now, shown }) => {
  // The remembered state is completed under the old route names, as it was when those pages were
  // open. Without pages it stays undefined, and the reset carries no state.
  const remembered = open && original.getRehydratedState({ routes: open }, optionsOf(before));
  const options = optionsOf(now);
  const next = router.getStateForAction(
    original.getInitialState(options),
    CommonActions.reset(remembered),
    options,
  );
  // The override may answer with a partial state, even one without routes. Completing it turns an
  // empty list into the first route, which is why a sign-in that stood alone ends on
  // 'MainNormalStack'.
  expect(namesIn(original.getRehydratedState(next as State, options))).toEqual(shown);
});
