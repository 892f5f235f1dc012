import type { EventArg, NavigationAction } from '@react-navigation/native';
import { create } from 'zustand';

import { isHeldOn, released } from '@/data/store/holds';

import { navigationRef } from './navigationRef';

/** The way out of a screen that waits for the answer to what the customer has started there. */
export const useKeptMove = create<{ screen?: string; move?: NavigationAction }>(() => ({}));

/** In which the screen's own next step, such as the confirmation of an order, goes first. */
const NEXT_STEP_MS = 100;

interface Place {
  route: { key: string };
  navigation: { isFocused: () => boolean };
}

/**
 * For the removal of a screen: keeps it until the answer is there. After a failure she stays with what she typed. A screen
 * behind the one in front holds nobody.
 */
export function keepMoveWhileHeld(
  removal: EventArg<'beforeRemove', true, { action: NavigationAction }>,
  { route: { key: screen }, navigation }: Place,
) {
  if (!isHeldOn(screen) || !navigation.isFocused()) return;
  removal.preventDefault();
  const isWaiting = useKeptMove.getState().screen === screen;
  // A copy of the whole action would also bring which screens have agreed to it, and they have more to do by then.
  const { type, payload, source, target } = removal.data.action;
  useKeptMove.setState({ screen, move: { type, payload, source, target } });
  if (!isWaiting) carryOutLater(screen, navigation);
}

async function carryOutLater(screen: string, navigation: Place['navigation']) {
  const mayGoOn = await released(screen);
  await new Promise((resolve) => setTimeout(resolve, NEXT_STEP_MS));
  const { move } = useKeptMove.getState();
  useKeptMove.setState({ screen: undefined, move: undefined });
  if (move && mayGoOn && navigation.isFocused()) navigationRef.dispatch(move);
}
