/** Calls back when another tab of the app may have changed what the device stores. */
export function onChangeElsewhere(listener: () => void) {
  window.addEventListener('storage', listener);
  // A page that the browser had put aside heard nothing meanwhile.
  window.addEventListener('pageshow', ({ persisted }) => persisted && listener());
}

/** Runs a task while no other tab runs one of this name. */
export function inOneTab<Result>(name: string, task: () => Promise<Result>): Promise<Result> {
  let run: Promise<Result> | undefined;
  const runOnce = () => (run ??= task());
  // Browsers have no locks outside of https, and refuse them together with the storage.
  return navigator.locks ? navigator.locks.request(name, runOnce).catch(runOnce) : runOnce();
}
