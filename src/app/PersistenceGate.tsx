import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';

import { Loader } from '@/components/Loader';
import { whenFree } from '@/platform/whenFree';

import { fontsReady } from './fonts';
import { askForShopAhead, firstScreenFound } from './start';

/** Answers that come within this time spare the customer a loader, and her phone drawing the app twice. */
const PATIENCE_MS = 300;

/** A hook with the promise's value. Where that is there before the first picture, nothing is drawn without it. */
function hookOf<Value>(promise: Promise<Value>) {
  let known: Value | undefined;
  promise.then((value) => (known = value));
  return function useValue() {
    const [value, setValue] = useState(known);
    useEffect(() => void promise.then(setValue), []);
    return value;
  };
}

const useIsRestored = hookOf(Promise.all([firstScreenFound, fontsReady]).then(() => true));
const useFirstScreen = hookOf(
  firstScreenFound.then(async (firstScreen) => {
    if (firstScreen.homeAnswers)
      await Promise.race([firstScreen.homeAnswers, new Promise((end) => setTimeout(end, PATIENCE_MS))]);
    return firstScreen;
  }),
);

/** Nothing below runs before the device's state, the session's tokens and the fonts are there. */
export function PersistenceGate({ children }: { children: (hasLaunchLink: boolean) => ReactNode }) {
  const isRestored = useIsRestored();
  const firstScreen = useFirstScreen();
  useEffect(() => {
    if (firstScreen?.homeAnswers) whenFree(askForShopAhead);
  }, [firstScreen]);

  if (!isRestored) return <Loader fullScreen />;
  return firstScreen && children(firstScreen.hasLaunchLink);
}
