import type { ElementType } from 'react';

import { componentShapes } from './componentShapes';

const reported = new Set<string>();

/** Warns, once a fault, of properties that don't fit what their component expects. */
export function checkProperties(type: ElementType, properties: unknown) {
  for (const { path, message } of componentShapes.get(type)?.safeParse(properties).error?.issues ?? []) {
    const fault = `${nameOf(type)}: ${path.join('.')}: ${message}`;
    if (!reported.has(fault)) console.warn(fault);
    reported.add(fault);
  }
}

/** Memoised components hold the one with the name. */
function nameOf(type: ElementType): string {
  const {
    displayName,
    name,
    type: inner,
  } = type as { displayName?: string; name?: string; type?: ElementType };
  return displayName ?? name ?? (inner ? nameOf(inner) : '');
}
