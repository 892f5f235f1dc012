import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import { useState } from 'react';

import { keepMoveWhileHeld } from '@/navigation/keptMove';
import type { NavigatorName, RouteName } from '@/navigation/routeTree';
import { routesOf } from '@/navigation/routeTree';
import type { ScreenName } from '@/navigation/screenTable';

import { ScreenFrame } from './ScreenFrame';
import { innerStacks } from './innerStacks';
import { screenOf } from './screenOf';

const { Navigator, Screen } = createStackNavigator();

/** All stacks of the app are one of these. */
export const Stack = (props: Omit<ComponentProps<typeof Navigator>, 'screenLayout' | 'screenListeners'>) => (
  <Navigator
    {...props}
    screenLayout={(screen) => <ScreenFrame {...screen} />}
    screenListeners={(place) => ({ beforeRemove: (removal) => keepMoveWhileHeld(removal, place) })}
  />
);

type ScreenOptions = ComponentProps<typeof Screen>['options'];

interface ScreenTable {
  options?: Partial<Record<string, ScreenOptions>>;
  /** Navigators that are more than a stack with a look. */
  navigators?: Partial<Record<string, ComponentType>>;
}

export function stackScreens(names: readonly RouteName[], { options, navigators }: ScreenTable = {}) {
  return names.map((name) => (
    <Screen
      key={name}
      name={name}
      component={navigators?.[name] ?? (name in innerStacks ? InnerStack : screenOf(name as ScreenName))}
      options={options?.[name]}
    />
  ));
}

/** A stack inside another navigator. What it holds and how it looks follows from its own route's name. */
function InnerStack({ route: { name } }: { route: RouteProp<ParamListBase> }) {
  const { all, own, onOpen } = innerStacks[name as NavigatorName]!;
  useState(onOpen);
  return <Stack screenOptions={all}>{stackScreens(routesOf[name as NavigatorName], { options: own })}</Stack>;
}
