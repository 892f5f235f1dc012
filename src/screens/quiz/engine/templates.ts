import { ownField } from './values';

/** Fills each {{path}} of a text with what stands there in the source. */
export function fillTemplates(text: string, source: object) {
  return text.replace(/\{\{(.*?)\}\}/g, (_, path: string) => String(safeGetProperty(source, path)));
}

/** Follows a path of names joined by dots. A name may itself hold dots: the shortest that finds something counts. */
export function safeGetProperty(source: unknown, path: string): unknown {
  if (!source) return undefined;
  const names = path.split('.');
  for (let taken = 1; taken <= names.length; taken += 1) {
    const found = ownField(source as Record<string, unknown>, names.slice(0, taken).join('.'));
    if (found === undefined) continue;
    return taken === names.length ? found : safeGetProperty(found, names.slice(taken).join('.'));
  }
  return undefined;
}
