import type { ComponentType } from 'react';

import type { ScreenProps } from './parameters';
import type { NavigatorName, RouteName } from './routeTree';

export type ScreenName = Exclude<RouteName, NavigatorName>;

/** The screens of one feature, by route. Each stands behind a function, so that its module runs when it is first drawn. */
export type ScreenTable = { [Name in ScreenName]?: () => ComponentType<ScreenProps<Name>> };
