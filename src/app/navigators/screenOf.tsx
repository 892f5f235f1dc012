import type { ComponentType } from 'react';

import type { ScreenName, ScreenTable } from '@/navigation/screenTable';

import { later } from './laterCode';
import { startScreens } from './startScreens';

const components = new Map<ScreenName, ComponentType>();

/** The component of a route. */
export function screenOf(name: ScreenName) {
  if (!components.has(name)) {
    const from = (table: ScreenTable) => table[name]!() as ComponentType;
    components.set(
      name,
      name in startScreens ? drawnFrom(() => from(startScreens)) : later(({ screens }) => from(screens)),
    );
  }
  return components.get(name)!;
}

/** Its module runs when it is first drawn. */
const drawnFrom = (load: () => ComponentType) =>
  function StartScreen(props: object) {
    const Screen = load();
    return <Screen {...props} />;
  };
