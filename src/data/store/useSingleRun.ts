import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';

import type { Leaving } from './holds';
import { holdOnScreen } from './holds';

/** How one run ended. NOT_STARTED: the customer called it off, or somebody else is signed in by now. */
export type Outcome<Result> =
  | { status: 'SUCCESS'; result: Result; error?: undefined }
  | { status: 'ERROR'; result?: undefined; error: string | undefined }
  | { status: 'NOT_STARTED'; result?: undefined; error?: undefined };

/**
 * One run at a time. A press during a run starts nothing and so has no outcome: its promise never settles, and whatever
 * follows `await run()` happens once, however it is written. `run` and `reset` keep their identity. Where leaving waits, it
 * waits for the run's end, or for `letGo`: that is called before what only reads.
 */
export function useSingleRun<Argument, Result>(
  perform: (argument: Argument, letGo: () => void) => Promise<Outcome<Result>>,
  { leavingWaits = false }: Leaving = {},
) {
  const screen = useContext(NavigationRouteContext)?.key;
  const [state, setState] = useState<{ isRunning: boolean; outcome?: Outcome<Result> }>({ isRunning: false });
  // Two presses can come before the next render.
  const isBusy = useRef(false);
  const latest = useRef({ perform, screen, leavingWaits });
  useLayoutEffect(() => {
    latest.current = { perform, screen, leavingWaits };
  });

  const run = useCallback(async (argument: Argument): Promise<Outcome<Result>> => {
    if (isBusy.current) return new Promise(() => {});
    isBusy.current = true;
    setState({ isRunning: true });
    const { perform, screen, leavingWaits } = latest.current;
    const release = leavingWaits && screen ? holdOnScreen(screen) : () => {};
    let outcome: Outcome<Result> | undefined;
    try {
      outcome = await perform(argument, () => release(true));
      return outcome;
    } finally {
      isBusy.current = false;
      setState({ isRunning: false, outcome });
      release(outcome !== undefined && outcome.status !== 'ERROR');
    }
  }, []);

  /** Forgets the last outcome. */
  const reset = useCallback(() => setState(({ isRunning }) => ({ isRunning })), []);
  return { run, reset, ...state };
}
