import { askBeforeReload } from '@/platform/askBeforeReload';

/** For an action that a screen starts. */
export interface Leaving {
  /**
   * Whoever leaves the screen waits there for the answer. That is for changes that cost money, make or cancel a booking, or
   * save what she typed: reopened, the screen would know nothing of them. Nothing else is worth a wait.
   */
  leavingWaits?: boolean;
}

interface Hold {
  /** The key of its route. */
  screen: string;
  mayGoOn: Promise<boolean>;
}

const holds = new Set<Hold>();

/** Holds her there until the returned function is first called, which is told whether she may go on. */
export function holdOnScreen(screen: string) {
  const stopAsking = askBeforeReload();
  let end = (_mayGoOn: boolean) => {};
  const hold = { screen, mayGoOn: new Promise<boolean>((resolve) => (end = resolve)) };
  holds.add(hold);
  return (mayGoOn: boolean) => {
    if (!holds.delete(hold)) return;
    stopAsking();
    end(mayGoOn);
  };
}

const holdsOn = (screen: string) => [...holds].filter((hold) => hold.screen === screen);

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
