/**
 * Where a hidden list has to stand, so that changing to its tab doesn't show the common header in another state. None
 * where it may stay.
 */
export function syncedOffset(visibleOffset: number, ownOffset: number | undefined, headerHeight: number) {
  if (visibleOffset < 0) return undefined;
  if (visibleOffset < headerHeight) return visibleOffset;
  return (ownOffset ?? 0) < headerHeight ? headerHeight : undefined;
}
