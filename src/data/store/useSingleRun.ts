import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/** How one run ended. NOT_STARTED: the customer called it off, or somebody else is signed in by now. */
export type Outcome<Result> =
  | { status: 'SUCCESS'; result: Result; error?: undefined }
  | { status: 'ERROR'; result?: undefined; error: string | undefined }
  | { status: 'NOT_STARTED'; result?: undefined; error?: undefined };

/**
 * One run at a time. A press during a run starts nothing and so has no outcome: its promise never settles, and whatever
 * follows `await run()` happens once, however it is written. `run` and `reset` keep their identity.
 */
export function useSingleRun<Argument, Result>(perform: (argument: Argument) => Promise<Outcome<Result>>) {
  const [state, setState] = useState<{ isRunning: boolean; outcome?: Outcome<Result> }>({ isRunning: false });
  // Two presses can come before the next render.
  const isBusy = useRef(false);
  const latest = useRef(perform);
  useLayoutEffect(() => {
    latest.current = perform;
  });

  const run = useCallback(async (argument: Argument): Promise<Outcome<Result>> => {
    if (isBusy.current) return new Promise(() => {});
    isBusy.current = true;
    setState({ isRunning: true });
    let outcome: Outcome<Result> | undefined;
    try {
      outcome = await latest.current(argument);
      return outcome;
    } finally {
      isBusy.current = false;
      setState({ isRunning: false, outcome });
    }
  }, []);

  /** Forgets the last outcome. */
  const reset = useCallback(() => setState(({ isRunning }) => ({ isRunning })), []);
  return { run, reset, ...state };
}
