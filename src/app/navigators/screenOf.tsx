import type { ComponentType } from 'react';
import { use } from 'react';

import { errorCodes } from '@/data/store/parseError';
import type { ScreenName, ScreenTable } from '@/navigation/screenTable';

import { startScreens } from './startScreens';

let loaded: ScreenTable = startScreens;
let loading: Promise<ScreenTable> | undefined;

/** Fetches the code of the screens that aren't there from the start. A failure lasts until it is forgotten. */
function loadScreens() {
  loading ??= import('./screens').then(
    ({ screens }) => (loaded = { ...startScreens, ...screens }),
    () => {
      throw new Error(errorCodes.NETWORK_ERROR);
    },
  );
  return loading;
}

/** To be called when the failure was shown: the next screen to be drawn tries again. */
export const forgetFailedLoad = () => (loading = undefined);

/** Spares the customer the wait for the first of those screens. */
export const loadScreensAhead = () => void loadScreens().catch(forgetFailedLoad);

const components = new Map<ScreenName, ComponentType>();

/** The component of a route. Its module runs when it is first drawn. */
export function screenOf(name: ScreenName) {
  const known = components.get(name);
  if (known) return known;

  function LoadedScreen(props: object) {
    const load = loaded[name] ?? use(loadScreens())[name]!;
    const Screen = load() as ComponentType;
    return <Screen {...props} />;
  }
  components.set(name, LoadedScreen);
  return LoadedScreen;
}
