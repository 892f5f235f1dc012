import { askBeforeReload } from '@/platform/askBeforeReload';

/**
 * How long a customer who leaves a screen waits there for the answer to a change that she started on it. Money, bookings
 * and typed texts are worth any wait, other changes a few seconds, and what moves on by itself none.
 */
export type Hold = 'untilAnswered' | 'briefly' | 'never';

const BRIEFLY_MS = 6000;

/** Whoever is held on a screen, by the key of its route. Each promise tells whether she may go on. */
const holds = new Map<symbol, { screen: string; mayGoOn: Promise<boolean> }>();

/** Holds her until the returned function is called, which is told whether the change was made. */
export function holdOnScreen(screen: string | undefined, hold: Hold) {
  if (!screen || hold === 'never') return () => {};
  const id = Symbol(screen);
  const stopAsking = hold === 'untilAnswered' ? askBeforeReload() : undefined;
  let end = (_mayGoOn: boolean) => {};
  const mayGoOn = new Promise<boolean>((resolve) => (end = resolve));
  const release = (isDone: boolean) => {
    clearTimeout(timer);
    stopAsking?.();
    holds.delete(id);
    end(isDone);
  };
  const timer = hold === 'briefly' ? setTimeout(release, BRIEFLY_MS, true) : undefined;
  holds.set(id, { screen, mayGoOn });
  return release;
}

const holdsOn = (screen: string) => [...holds.values()].filter((hold) => hold.screen === screen);

export const isHeldOn = (screen: string) => holdsOn(screen).length > 0;

/** Resolves once nothing holds her there any more, and tells whether she may go on: after a failure she stays. */
export async function released(screen: string) {
  let mayGoOn = true;
  // One change can lead to the next.
  while (isHeldOn(screen)) {
    const answers = await Promise.all(holdsOn(screen).map((hold) => hold.mayGoOn));
    mayGoOn &&= answers.every(Boolean);
  }
  return mayGoOn;
}
