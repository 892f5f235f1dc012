type QueryValue = string | number | boolean | null | undefined;

/**
 * The path with its query, everything encoded and in alphabetical order. Absent values are left out, null stands as
 * its bare name.
 */
export function applyQueryParams(path: string, parameters: Record<string, QueryValue> = {}) {
  const pairs = Object.entries(parameters)
    .filter(([, value]) => value !== undefined)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map((pair) => pair.filter((part) => part !== null).map((part) => encodeURIComponent(part!)));
  return `${path}?${pairs.map((pair) => pair.join('=')).join('&')}`;
}

/** For reading only, nothing is encoded: addresses are built by `applyQueryParams`. */
export function objectToQuery(record?: Record<string, QueryValue> | null) {
  const pairs = Object.entries(record ?? {}).map(([name, value]) => `${name}=${value}`);
  return pairs.length > 0 && `?${pairs.join('&')}`;
}
