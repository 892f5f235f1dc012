const LONGEST_LAG_MS = 1000;
const BETWEEN_LOOKS_MS = 50;

/** Calls back when another tab of the app may have changed what the device stores. */
export function onChangeElsewhere(listener: () => void) {
  window.addEventListener('storage', listener);
  // A page that the browser had put aside heard nothing meanwhile.
  window.addEventListener('pageshow', ({ persisted }) => persisted && listener());
}

/** Looks for what another tab may just have written: a busy browser can take its time to show it here. */
export async function lookForOthers(look: () => Promise<boolean>) {
  const end = Date.now() + LONGEST_LAG_MS;
  while (!(await look())) {
    if (Date.now() > end) return false;
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS_MS));
  }
  return true;
}

/** Runs a task while no other tab runs one of this name, and tells it whether another has just done so. */
export async function inOneTab<Result>(name: string, task: (hasWaited: boolean) => Promise<Result>) {
  let run: Promise<Result> | undefined;
  const runOnce = (hasWaited: boolean) => (run ??= task(hasWaited));
  try {
    await navigator.locks.request(name, { ifAvailable: true }, (lock) => lock && runOnce(false));
    if (!run) await navigator.locks.request(name, () => runOnce(true));
  } catch {
    // Browsers have no locks outside of https, and refuse them together with the storage.
  }
  return runOnce(false);
}
