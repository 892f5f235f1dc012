import type { InitialState } from '@react-navigation/native';

import type { RouteName } from '../routeTree';
import { pathTo } from '../routeTree';
import { routeWith } from '../routeWith';

import { linkParameters } from './linkParameters';
import { LINK_SCREENS } from './linkScreens';

interface LinkedRoute {
  name: RouteName;
  parameters: ReturnType<typeof linkParameters>;
  /** The path that led here, query included. */
  path: string;
}

/** Keeps the place of a parameter that isn't there. */
export const ABSENT = '-';

/** The screen that a path with its query stands for, by the path map alone. */
export function resolvePath(path: string): LinkedRoute | undefined {
  const [, way = '', query] = path.match(/^\/?([^?#]*)(?:\?([^#]*))?/)!;
  const segments = way.split('/').filter(Boolean);
  for (const [pattern, name] of Object.entries(LINK_SCREENS)) {
    const placeholders = match(pattern.split('/'), segments);
    if (!placeholders) continue;
    const parameters = linkParameters(name, {
      ...Object.fromEntries(new URLSearchParams(query)),
      ...placeholders,
    });
    return { name, parameters, path: path.replace(/^\//, '') };
  }
  return undefined;
}

/** The navigation's state at its start with a link's screen open. */
export const stateOf = ({ name, parameters, path }: LinkedRoute): InitialState => ({
  routes: [routeWith(pathTo(name), { params: parameters, path })],
});

function match(pattern: string[], segments: string[]) {
  if (pattern.length !== segments.length) return undefined;
  const placeholders: Record<string, string> = {};
  for (const [index, expected] of pattern.entries()) {
    const segment = segments[index]!;
    if (!expected.startsWith(':')) {
      if (expected !== segment) return undefined;
    } else if (segment !== ABSENT) placeholders[expected.slice(1)] = decode(segment);
  }
  return placeholders;
}

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
