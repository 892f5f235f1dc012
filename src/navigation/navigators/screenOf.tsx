import type { ComponentType } from 'react';
import { lazy } from 'react';

import { errorCodes } from '@/data/store/parseError';

import type { RouteName } from '../routeTree';

import { Placeholder } from './Placeholder';
import { screens } from './screens';

type LoadScreen = NonNullable<(typeof screens)[RouteName]>;

const components = new Map(
  Object.entries(screens).map(([name, load]) => [name, loadedWhenShown(load)] as const),
);

export const screenOf = (name: RouteName) => components.get(name) ?? Placeholder;

/** Like `lazy`, but a screen whose code did not arrive is asked for again when it is next drawn. */
function loadedWhenShown(load: LoadScreen): ComponentType<any> {
  const attempt = () =>
    lazy(() =>
      load().catch(() => {
        Screen = attempt();
        throw new Error(errorCodes.NETWORK_ERROR);
      }),
    );
  let Screen = attempt();
  return function LoadedScreen(props: object) {
    return <Screen {...props} />;
  };
}
