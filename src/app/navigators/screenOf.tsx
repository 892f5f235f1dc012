/*
 * Finds the component for a route's name among the screens of the start or those that load later,
 * and puts the sign-in check around the ones that belong to an account.
 */
import type { ComponentType } from 'react';

import { isOfAccount } from '@/navigation/accountRoutes';
import type { ScreenName, ScreenTable } from '@/navigation/screenTable';

import { forCustomers } from './forCustomers';
import { later } from './laterCode';
import { startScreens } from './startScreens';

/**
 * Repeated calls must give the same component: a new one would be a new type to React, which would
 * mount the screen afresh and lose its state.
 */
const components = new Map<ScreenName, ComponentType>();

/** The component of a route. */
export function screenOf(name: ScreenName) {
  if (!components.has(name)) {
    const from = (table: ScreenTable) => table[name]!() as ComponentType;
    // Neither branch calls the table's function yet; that waits until the screen is drawn.
    const component =
      name in startScreens ? drawnFrom(() => from(startScreens)) : later(({ screens }) => from(screens));
    components.set(name, isOfAccount(name) ? forCustomers(component) : component);
  }
  return components.get(name)!;
}

/** Its module runs when it is first drawn. */
const drawnFrom = (load: () => ComponentType) =>
  function StartScreen(props: object) {
    // This runs at every draw, so `load` has to return the same component each time.
    const Screen = load();
    return <Screen {...props} />;
  };
