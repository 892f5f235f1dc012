/*
 * Checks that leaving a screen waits for the change that was started there. Two stacked pages each
 * start a change that stays open until the test settles it. Going to the top then asks to remove
 * both, and `keepMoveWhileHeld` keeps the move.
 */
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';

import type { Outcome } from '@/data/store/useSingleRun';
import { useSingleRun } from '@/data/store/useSingleRun';

import { keepMoveWhileHeld, useKeptMove } from './keptMove';
import { navigationRef } from './navigationRef';

const { Navigator, Screen } = createStackNavigator();

interface Change {
  /**
   * Gives up the hold while the change itself is still running.
   */
  letGo: () => void;
  end: (outcome: Outcome<void>) => void;
}
/**
 * By route name. Each page fills in its own entry when its effect runs.
 */
let changes: Record<string, Change>;

/** It starts a change at once. */
function Page({ route: { name } }: { route: { name: string } }) {
  const { run } = useSingleRun(
    (_: void, letGo) => new Promise<Outcome<void>>((end) => (changes[name] = { letGo, end })),
    { leavingWaits: true },
  );
  useEffect(() => void run(), [run]);
  return null;
}

const screenInFront = () => navigationRef.getCurrentRoute()?.name;

/** A customer on the last of three screens presses what leads to the first. */
async function startToLeave() {
  changes = {};
  render(
    <NavigationContainer ref={navigationRef}>
      <Navigator
        screenListeners={(place) => ({ beforeRemove: (removal) => keepMoveWhileHeld(removal, place) })}
      >
        <Screen name="home">{() => null}</Screen>
        <Screen name="behind" component={Page} />
        <Screen name="inFront" component={Page} />
      </Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.dispatch(StackActions.push('behind')));
  act(() => navigationRef.dispatch(StackActions.push('inFront')));
  act(() => navigationRef.dispatch(StackActions.popToTop()));
  // The move was stopped and kept, so the screen hasn't changed yet.
  expect(screenInFront()).toBe('inFront');
  return changes.inFront!;
}

// Only the change in front is settled. The one behind stays open throughout, so reaching `home`
// also shows that it holds nobody.
it.each<[string, (change: Change) => void, string]>([
  ['once its change is made', ({ end }) => end({ status: 'SUCCESS', result: undefined }), 'home'],
  ['while the change only reads', ({ letGo }) => letGo(), 'home'],
  ['but not after a failure', ({ end }) => end({ status: 'ERROR', error: 'Declined' }), 'inFront'],
])('leads away from the screen in front %s, whatever runs behind it', async (_, goOn, goal) => {
  const change = await startToLeave();
  await act(async () => goOn(change));
  // The move is cleared 100 ms after the release, in the same step that carries it out or drops
  // it. Checking the screen earlier would pass the failure case too soon.
  await waitFor(() => expect(useKeptMove.getState().move).toBeUndefined());
  expect(screenInFront()).toBe(goal);
});
